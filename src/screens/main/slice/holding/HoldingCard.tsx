import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { add, compare, formatMoney, formatNumber, formatPercent, openTransactions } from '@/services'
import { getPortfolio, getPortfolioSecurity, getTransactionSecurities, isManaged } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Link, useLargeLetters } from '@/ui'
import { formatReturn } from '../../returns'
import { averagePriceHelp, totalReturnHelp } from './explanations'
import { HoldingFigure } from './HoldingFigure'

type HoldingCardProps = EntitiesRoutes['SecuritySliceScreen'] & { fetching?: boolean }

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) => ({
  ...StyleSheet.create({
    card: {
      gap: margin,
      padding: grid * 3,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.border,
      borderRadius: grid * 2,
    },
    row: { flexDirection: 'row', gap: grid * 2 },
    // In large letters two figures may need a line each.
    lines: { flexWrap: 'wrap' },
    link: { alignSelf: 'flex-end' },
  }),
  gain: colors.secondary,
  loss: colors.statusError,
})

/** What the portfolio holds of the ETF, and how that has done. */
export const HoldingCard = ({ portfolioId, securityId, fetching = false }: HoldingCardProps) => {
  const { gain, loss, ...styles } = useStyleSheet(styleSheetCreator)
  const row = [styles.row, useLargeLetters() && styles.lines]
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const holding = useAppSelector((state) => getPortfolioSecurity(state, portfolioId, securityId))
  const hasTransactions = useAppSelector((state) =>
    getTransactionSecurities(state).some(({ id }) => id === securityId),
  )
  const isOthersChoice = portfolio !== null && isManaged(portfolio)
  const { return_money: money, return_percent: percent } = holding?.stats?.max ?? {}
  const direction = compare(money, 0)
  const averagePrice = holding?.average_price
  // The filters offer only portfolios that have been paid into.
  const viewTransactions = () =>
    openTransactions({ portfolioId: portfolio?.first_topup ? portfolioId : undefined, securityId })
  return (
    <View style={styles.card}>
      <View style={row}>
        <HoldingFigure
          figure={formatMoney(holding?.value ?? 0, { isFloat: true })}
          label="Value of holding"
          fetching={fetching}
        />
        {!(isOthersChoice && (money == null || percent == null)) && (
          <HoldingFigure
            figure={`${formatReturn(money ?? 0)} (${formatPercent(percent ?? 0, { withPlus: true })})`}
            color={direction < 0 ? loss : gain}
            label="Total return"
            help={totalReturnHelp}
            isRight
            fetching={fetching}
          />
        )}
      </View>
      <View style={row}>
        <HoldingFigure figure={formatNumber(add(holding?.quantity, 0))} label="Shares" fetching={fetching} />
        {!isOthersChoice && averagePrice != null && (
          <HoldingFigure
            figure={formatMoney(averagePrice, { isFloat: true })}
            label="Average purchase price"
            help={averagePriceHelp}
            isRight
            fetching={fetching}
          />
        )}
      </View>
      {hasTransactions && (
        <Link title="View transactions" onPress={viewTransactions} containerStyle={styles.link} />
      )}
    </View>
  )
}

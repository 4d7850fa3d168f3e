import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import {
  describePortfolioKind,
  getAvailableCash,
  getClient,
  getPortfolio,
  getPortfolioColor,
  getPortfolioTitle,
} from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { ManageTypeCard } from './ManageTypeCard'

interface PortfolioMoveCashCardProps {
  portfolioId: number
  /** Shows the portfolio's available cash. */
  isVisibleBalance?: boolean
  onPress?: () => void
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: margin },
    row: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: margin,
      marginHorizontal: grid * 5,
      marginVertical: grid * 6,
    },
    text: { flex: 1, gap: grid * 2 },
    type: { color: colors.contentOnBackgroundAdditional },
  })

/** A portfolio that cash can come from or go to. */
export const PortfolioMoveCashCard = ({
  portfolioId,
  isVisibleBalance = false,
  onPress,
}: PortfolioMoveCashCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { theme } = useTheme()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const client = useAppSelector(getClient)
  return (
    <ManageTypeCard color={getPortfolioColor(portfolio, theme)} onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.text}>
          <Typography weight="semibold" lineHeight="small" numberOfLines={2}>
            {title}
          </Typography>
          <Typography size={14} lineHeight="small" style={styles.type}>
            {describePortfolioKind(portfolio, client)}
          </Typography>
        </View>
        {isVisibleBalance && (
          <Typography weight="semibold" lineHeight="small">
            {formatMoney(getAvailableCash(portfolio), { isFloat: true, requiredPence: true })}
          </Typography>
        )}
      </View>
    </ManageTypeCard>
  )
}

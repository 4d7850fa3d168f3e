/*
 * Lays out the inside of a card: title and label beside balance and return, then lines for the
 * savings plan and the ISA transfers. It has no press handlers of its own, so the pressable card
 * and the copy in its menu can both use it.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { Known } from '@/components'
import { useAppSelector } from '@/hooks'
import { getPortfolioTitle } from '@/store'
import { Metrics, Typography } from '@/theme'
import { PoundsWithPence } from '@/ui'
import { ISATransfersCard } from './ISATransfersCard'
import { PortfolioLabel } from './PortfolioLabel'
import { PortfolioReturn } from './PortfolioReturn'
import { SavingsPlanCard } from './SavingsPlanCard'

const { grid, margin } = Metrics

/**
 * The title keeps at least 40% of the row while the money may shrink, so a long balance can't
 * squeeze the title away.
 */
const styles = StyleSheet.create({
  card: { padding: margin, paddingLeft: margin + grid, gap: grid * 3 },
  figures: { flexDirection: 'row', gap: grid * 2 },
  title: { flex: 1, minWidth: '40%', gap: grid },
  money: { flexShrink: 1, alignItems: 'flex-end', gap: grid },
})

export const PortfolioCardContent = ({ portfolio }: { portfolio: Portfolio }) => {
  const { id, current_balance } = portfolio
  // Only the id goes into the selector, so the title follows the store and not the portfolio prop.
  const title = useAppSelector((state) => getPortfolioTitle(state, id))
  return (
    <View style={styles.card}>
      <View style={styles.figures}>
        <View style={styles.title}>
          <Typography weight="semibold" lineHeight="small" numberOfLines={2}>
            {title}
          </Typography>
          <PortfolioLabel portfolio={portfolio} />
        </View>
        <View style={styles.money}>
          <PoundsWithPence
            amount={current_balance ?? '0'}
            weight="semibold"
            lineHeight="small"
            align="right"
          />
          <PortfolioReturn portfolio={portfolio} />
        </View>
      </View>
      <Known needs={['savingsPlans', 'quickStarts']} isMinor>
        <SavingsPlanCard portfolioId={id} />
      </Known>
      <ISATransfersCard portfolioId={id} />
    </View>
  )
}

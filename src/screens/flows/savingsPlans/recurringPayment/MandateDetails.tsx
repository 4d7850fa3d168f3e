import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { getPortfolioOpenBankingPayments } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon } from '@/ui'
import { MandateInfoSheet } from './MandateInfoSheet'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: margin, gap: grid * 3 },
  title: { flexShrink: 1 },
})

/** The card that opens a plan's mandate, with its sheet. It follows later when the plan hasn't been loaded yet. */
export const MandateDetails = ({ portfolioId }: { portfolioId?: number }) => {
  const { primary } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [plan] = useAppSelector((state) => getPortfolioOpenBankingPayments(state, portfolioId))
  if (!plan) return null
  return (
    <>
      <Card contentStyle={styles.card} onPress={() => sheetRef.current?.present()}>
        <Icon size={24} source="reports" tintColor={primary} />
        <Typography style={styles.title}>Show mandate details</Typography>
      </Card>
      <MandateInfoSheet ref={sheetRef} portfolioId={portfolioId} />
    </>
  )
}

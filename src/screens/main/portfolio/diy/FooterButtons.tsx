import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import type { BottomSheetHandle } from '@/sheets'
import { Metrics } from '@/theme'
import { Button } from '@/ui'
import { PortfolioOptionsSheet } from '../options/PortfolioOptionsSheet'
import { trackPageClick } from '../trackPageClick'
import { useInvest } from './useInvest'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.grid * 3 },
  button: { flex: 1 },
})

export const FooterButtons = ({ portfolio }: { portfolio: Portfolio }) => {
  const optionsSheetRef = useRef<BottomSheetHandle>(null)
  const handleInvest = useInvest(portfolio)
  const handleOptions = () => {
    optionsSheetRef.current?.present()
    trackPageClick(portfolio, 'Options')
  }
  return (
    <>
      <View style={styles.row}>
        <Button title="Invest" block onPress={handleInvest} style={styles.button} />
        <Button title="Options" type="outline" block onPress={handleOptions} style={styles.button} />
      </View>
      <PortfolioOptionsSheet ref={optionsSheetRef} portfolio={portfolio} />
    </>
  )
}

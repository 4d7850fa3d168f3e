import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { trackPageClick } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { SheetOnDemand } from '@/sheets'
import { Metrics } from '@/theme'
import { Button } from '@/ui'
import { PortfolioOptionsSheet } from './options/PortfolioOptionsSheet'

interface PageButtonsProps {
  portfolio: Portfolio
  /** Of the main action. */
  title: string
  onPress: () => unknown
  /** How many times as wide as "Options" it is. */
  width?: number
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.grid * 3 },
  options: { flex: 1 },
})

/** A page's main action, and "Options" with all others. */
export const PageButtons = ({ portfolio, title, onPress, width = 1 }: PageButtonsProps) => {
  const optionsSheetRef = useRef<BottomSheetHandle>(null)
  const handleOptions = () => {
    optionsSheetRef.current?.present()
    trackPageClick(portfolio, 'Options')
  }
  return (
    <>
      <View style={styles.row}>
        <Button title={title} block onPress={onPress} style={{ flex: width }} />
        <Button title="Options" type="outline" block onPress={handleOptions} style={styles.options} />
      </View>
      <SheetOnDemand ref={optionsSheetRef} sheet={PortfolioOptionsSheet} portfolio={portfolio} />
    </>
  )
}

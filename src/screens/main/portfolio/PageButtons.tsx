import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useBusyPress } from '@/hooks'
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
  const main = useBusyPress(onPress)
  // The sheet closes at once, so the button that has opened it shows that an option is at work.
  const option = useBusyPress((choose: () => unknown) => choose())
  const handleOptions = () => {
    optionsSheetRef.current?.present()
    trackPageClick(portfolio, 'Options')
  }
  return (
    <>
      <View style={styles.row}>
        <Button
          title={title}
          block
          loading={main.isBusy}
          disabled={main.isBusy}
          onPress={main.press}
          style={{ flex: width }}
        />
        <Button
          title="Options"
          type="outline"
          block
          loading={option.isBusy}
          disabled={option.isBusy}
          onPress={handleOptions}
          style={styles.options}
        />
      </View>
      <SheetOnDemand
        ref={optionsSheetRef}
        sheet={PortfolioOptionsSheet}
        portfolio={portfolio}
        runOption={option.press}
      />
    </>
  )
}

import type { Ref } from 'react'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheet, useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer, SheetTitle } from '@/ui'

type Handle = SheetHandle<SystemSheets['FeaturedPartnersDisclaimerSheet']>

const { grid, margin } = Metrics

const styles = StyleSheet.create({ text: { margin, marginBottom: grid * 6 } })

/** Tells that the featured partners pay for their place. */
export const FeaturedPartnersDisclaimerSheet = ({ ref }: { ref?: Ref<Handle> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  useBottomSheet({ ref, sheetRef })
  const { handlePressOnFeaturedPartners } = useBrimvaleLinks()

  const handleReadMore = () => {
    sheetRef.current?.dismiss()
    return handlePressOnFeaturedPartners()
  }
  return (
    <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT">
      <SheetTitle style={styles.text}>
        We work with leaders in the industry to co-create educational content and events as part of paid
        partnerships. This brings you high-quality, relevant material to help inform your investment
        decisions. It is not investment advice or a personal recommendation.
      </SheetTitle>
      <Footer type="paper">
        <Button title="Read more" block onPress={handleReadMore} />
      </Footer>
    </BottomSheet>
  )
}

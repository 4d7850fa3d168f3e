import type { Ref } from 'react'
import type { DateRange } from '@/services'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import type { DateRangeFormProps } from './DateRangeForm'
import { DateRangeForm } from './DateRangeForm'

/** Picks a period by its first and last day. The form lives only while it is open, so what wasn't applied goes. */
export const DateRangeSheet = ({
  ref,
  onSelect,
  ...form
}: DateRangeFormProps & { ref?: Ref<BottomSheetHandle> }) => {
  const sheetRef = useSheetRef(ref)
  const { values } = form
  const handleSelect = (range: DateRange) => {
    onSelect(range)
    sheetRef.current?.dismiss()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      height="CONTENT_HEIGHT"
      headerProps={{ title: 'Select time period', hasCancel: true, rightPartText: 'Close' }}
    >
      <DateRangeForm
        key={`${values?.from.getTime()}-${values?.to.getTime()}`}
        {...form}
        onSelect={handleSelect}
      />
    </BottomSheet>
  )
}

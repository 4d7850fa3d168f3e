import { useRef } from 'react'
import { InfoField } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { EnterPromocodeSheet } from '../promocode/EnterPromocodeSheet'
import { FieldLink } from './FieldLink'

export const PromocodeRow = ({ isApplied }: { isApplied: boolean }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <>
      <InfoField label="Promo code">
        {isApplied ? (
          'Applied'
        ) : (
          <FieldLink title="Enter a promo code" onPress={() => sheetRef.current?.present()} />
        )}
      </InfoField>
      <EnterPromocodeSheet ref={sheetRef} />
    </>
  )
}

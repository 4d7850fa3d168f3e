import type { UpdateSheetRef } from './UpdateSheet'
import { UpdateSheet } from './UpdateSheet'
import { useStoreUpdate } from './useStoreUpdate'

/** Offers a newer version in the store. */
export const StoreUpdateSheet = ({ sheetRef }: UpdateSheetRef) => {
  const { installStoreUpdateNow, installStoreUpdateLater } = useStoreUpdate()
  return (
    <UpdateSheet
      sheetRef={sheetRef}
      onUpdateNow={installStoreUpdateNow}
      onUpdateLater={installStoreUpdateLater}
    />
  )
}

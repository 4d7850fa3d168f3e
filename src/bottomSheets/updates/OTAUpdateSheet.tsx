import type { UpdateSheetRef } from './UpdateSheet'
import { UpdateSheet } from './UpdateSheet'
import { useOTAUpdate } from './useOTAUpdate'

/** Offers an update that has been downloaded. */
export const OTAUpdateSheet = ({ sheetRef }: UpdateSheetRef) => {
  const { installOTAUpdateNow, installOTAUpdateLater } = useOTAUpdate()
  return (
    <UpdateSheet
      sheetRef={sheetRef}
      onUpdateNow={installOTAUpdateNow}
      onUpdateLater={installOTAUpdateLater}
    />
  )
}

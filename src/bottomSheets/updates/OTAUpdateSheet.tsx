/*
 * Joins the shared update sheet to the downloaded update: accepting reloads the app, closing only
 * withdraws the offer.
 */
import type { UpdateSheetRef } from './UpdateSheet'
import { UpdateSheet } from './UpdateSheet'
import { useOTAUpdate } from './useOTAUpdate'

/** Offers an update that has been downloaded. */
export const OTAUpdateSheet = ({ ref }: UpdateSheetRef) => {
  const { installOTAUpdateNow, installOTAUpdateLater } = useOTAUpdate()
  return <UpdateSheet ref={ref} onUpdateNow={installOTAUpdateNow} onUpdateLater={installOTAUpdateLater} />
}

/*
 * Joins the shared update sheet to the store version: accepting opens the store, closing puts that
 * version on the skipped list.
 */
import type { UpdateSheetRef } from './UpdateSheet'
import { UpdateSheet } from './UpdateSheet'
import { useStoreUpdate } from './useStoreUpdate'

/** Offers a newer version in the store. */
export const StoreUpdateSheet = ({ ref }: UpdateSheetRef) => {
  const { installStoreUpdateNow, installStoreUpdateLater } = useStoreUpdate()
  return <UpdateSheet ref={ref} onUpdateNow={installStoreUpdateNow} onUpdateLater={installStoreUpdateLater} />
}

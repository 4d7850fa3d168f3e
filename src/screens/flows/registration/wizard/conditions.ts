import type { ClientBankAccount } from '@/api'
import type { RootState } from '@/store'
import { getFeature, getIdentityVerified, getOnFido } from '@/store'

/** Whether the client must take photos for the identity service, which checks them at once. */
export const needsPhotos = (state: RootState) => !getIdentityVerified(state) && getFeature(state, 'onfido')

export const needsPhotoOf = (documentType: string) => (state: RootState) =>
  needsPhotos(state) && getOnFido(state)?.documentType === documentType

/** Whether the client must send documents that Brimvale's staff check, because no identity service is in use. */
export const needsProofs = (state: RootState) => !getIdentityVerified(state) && !getFeature(state, 'onfido')

export const isApproved = (account: ClientBankAccount | null) => account?.state === 'APPROVED'

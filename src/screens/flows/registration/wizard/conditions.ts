import type { ClientBankAccount } from '@/api'
import type { RootState } from '@/store'
import { getFeature, getIdentityVerified, getOnFido } from '@/store'

/** For the identity service, which judges them at once. */
export const needsPhotos = (state: RootState) => !getIdentityVerified(state) && getFeature(state, 'onfido')

export const needsPhotoOf = (documentType: string) => (state: RootState) =>
  needsPhotos(state) && getOnFido(state)?.documentType === documentType

/** Where no identity service is in use: our own team looks at these documents. */
export const needsProofs = (state: RootState) => !getIdentityVerified(state) && !getFeature(state, 'onfido')

export const isApproved = (account: ClientBankAccount | null) => account?.state === 'APPROVED'

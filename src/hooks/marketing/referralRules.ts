import type { RootState } from '@/store'
import { getClient, getDictionaryValue, getFeature, getReferralCode, isClientApproved } from '@/store'

/** Without this the referral screen has nothing to show. */
export const hasReferralLink = (state: RootState) =>
  getFeature(state, 'new-referral-system') && Boolean(getReferralCode(state)?.link)

export const isReferralRewarded = (state: RootState) =>
  Boolean(getDictionaryValue(state, 'active_promos')?.includes('25-friend-promo'))

/** Whether the gift, the banner and the profile's row invite the client there. */
export const isInvitedToRefer = (state: RootState) =>
  hasReferralLink(state) && isClientApproved(getClient(state)) && isReferralRewarded(state)

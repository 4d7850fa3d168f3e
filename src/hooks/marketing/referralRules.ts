import type { RootState } from '@/store'
import { getClient, getDictionaryValue, getFeature, getReferralCode, isClientApproved } from '@/store'

/** Whether there is a link to share. Without one the referral screen has nothing to show. */
export const hasReferralLink = (state: RootState) =>
  getFeature(state, 'new-referral-system') && Boolean(getReferralCode(state)?.link)

export const isReferralRewarded = (state: RootState) =>
  Boolean(getDictionaryValue(state, 'active_promos')?.includes('25-friend-promo'))

/** Whether the app invites the client to refer friends, by a gift, a banner and a row in the profile. */
export const isInvitedToRefer = (state: RootState) =>
  hasReferralLink(state) && isClientApproved(getClient(state)) && isReferralRewarded(state)

export { hasReferralLink, isInvitedToRefer } from './referralRules'
export { useMarketingIO } from './useMarketingIO'

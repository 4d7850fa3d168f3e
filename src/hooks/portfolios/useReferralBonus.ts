import { getBonuses } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { isReferralRewarded } from '../marketing/referralRules'

/** What a referral earns at least and at most, as texts to show. Nothing while the promotion doesn't run. */
export const useReferralBonus = (): { min?: string; max?: string } => {
  const isRunning = useAppSelector(isReferralRewarded)
  const { referFriendOrBusinessBonusMin: min, referFriendOrBusinessBonusMax: max } =
    useAppSelector(getBonuses)
  return isRunning ? { min, max } : {}
}

import { getBonuses, getDictionaryValue } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

/** What a referral earns at least and at most, as texts to show. Nothing while the promotion doesn't run. */
export const useReferralBonus = (): { min?: string; max?: string } => {
  const isRunning = useAppSelector((state) =>
    getDictionaryValue(state, 'active_promos')?.includes('25-friend-promo'),
  )
  const { referFriendOrBusinessBonusMin: min, referFriendOrBusinessBonusMax: max } =
    useAppSelector(getBonuses)
  return isRunning ? { min, max } : {}
}

import { clipboard } from '@/device'
import { useAppSelector, useFeatureToggle } from '@/hooks'
import { NotificationService } from '@/services'
import { getBonuses, getClient, getDictionaryValue, getReferralCode, isClientApproved } from '@/store'

export const useReferralBanner = () => {
  const isEnabled = useFeatureToggle('new-referral-system')
  const isApproved = isClientApproved(useAppSelector(getClient))
  const isRunning = useAppSelector((state) =>
    getDictionaryValue(state, 'active_promos', [] as string[]).includes('25-friend-promo'),
  )
  const link = useAppSelector(getReferralCode)?.link
  const bonus = useAppSelector(getBonuses)?.referFriendOrBusinessBonusMin

  const handlePressCopy = () =>
    link &&
    clipboard.copy(link).then(
      () => NotificationService.showSuccess('Referral link copied'),
      // The missing toast tells that nothing was copied.
      () => {},
    )

  return {
    isPromoBannerDisplayed: isEnabled && isApproved && isRunning && Boolean(link),
    description: bonus ? `Share Brimvale and earn up to ${bonus}. ` : 'Share Brimvale and earn. ',
    handlePressCopy,
  }
}

import { clipboard } from '@/device'
import { isInvitedToRefer, useAppSelector } from '@/hooks'
import { NotificationService, navigate } from '@/services'
import { getBonuses, getReferralCode } from '@/store'

export const useReferralBanner = () => {
  const isPromoBannerDisplayed = useAppSelector(isInvitedToRefer)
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
    isPromoBannerDisplayed,
    description: bonus ? `Share Brimvale and earn up to ${bonus}. ` : 'Share Brimvale and earn. ',
    handlePressCopy,
    handlePressLink: () => navigate('Entities', 'ReferralScreen'),
  }
}

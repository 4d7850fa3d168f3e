/*
 * Supplies the referral page with its link, texts and copy handler, and sends a client without a
 * referral link to the dashboard.
 */
import { defaultErrorMessage } from '@/api'
import { clipboard } from '@/device'
import { hasReferralLink, useAppSelector, useOnFocus } from '@/hooks'
import { NotificationService, navigate } from '@/services'
import { getBonuses, getReferralCode } from '@/store'
import { getReferralTexts } from './referralTexts'

export const useReferralScreen = () => {
  // Stays a string even while the store holds no code.
  const link = useAppSelector(getReferralCode)?.link ?? ''
  const bonuses = useAppSelector(getBonuses)
  const isAvailable = useAppSelector(hasReferralLink)

  useOnFocus(() => {
    if (!isAvailable) navigate('Main', 'DashboardScreen')
  })

  // Success and failure each end in a notice, so a failed copy doesn't leave a rejected promise.
  const handlePressCopy = () =>
    clipboard.copy(link).then(
      () => NotificationService.showSuccess('Referral link copied'),
      () => NotificationService.showError(defaultErrorMessage),
    )

  return { link, ...getReferralTexts(bonuses), handlePressCopy }
}

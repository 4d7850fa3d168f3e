import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getSecurity, getSecurityDetails } from '@/store'

export const useSecurityHeader = (securityId: number) => {
  // An ETF that has left the list is still held.
  const security = useAppSelector(
    (state) => getSecurity(state, securityId) ?? getSecurityDetails(state, securityId),
  )
  const isSecurityShortDescriptionEnabled = useFeatureToggle('security-short-description')
  return { security, isSecurityShortDescriptionEnabled }
}

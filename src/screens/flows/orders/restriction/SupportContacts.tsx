import { useFeatureToggle } from '@/hooks'
import { getEndpoints } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'

/** Whom to ask about what can't be traded. */
export const SupportContacts = () => {
  const isPhoneVisible = useFeatureToggle('support-phone-visible')
  const { handleHelpCentreAsync, handlePhone, handleAlternativePhone } = useBrimvaleLinks()
  const { supportPhone, supportPhoneAbroad } = getEndpoints().pages
  return (
    <Typography size={14} align="center">
      {'If you have any questions please contact our '}
      <TextLink onPress={handleHelpCentreAsync}>Help Centre</TextLink>
      {isPhoneVisible && (
        <>
          {' or calling\n'}
          <TextLink onPress={handlePhone}>{supportPhone}</TextLink>
          {' or '}
          <TextLink onPress={handleAlternativePhone}>{supportPhoneAbroad}</TextLink>.
        </>
      )}
    </Typography>
  )
}

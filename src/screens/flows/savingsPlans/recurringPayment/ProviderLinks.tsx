import { useBrimvaleLinks } from '@/sheets'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'

/** The terms of the open-banking provider, as part of a sentence in small letters. */
export const ProviderLinks = () => {
  const { handlePressOnTrueLayerEndUserTerms, handlePressOnTrueLayerPrivacyPolicy } = useBrimvaleLinks()
  return (
    <Typography size={12}>
      <TextLink size={12} onPress={handlePressOnTrueLayerEndUserTerms}>
        End User Terms of Service
      </TextLink>
      {' and '}
      <TextLink size={12} onPress={handlePressOnTrueLayerPrivacyPolicy}>
        Privacy Policy
      </TextLink>
    </Typography>
  )
}

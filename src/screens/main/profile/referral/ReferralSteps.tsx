/*
 * Numbers the steps in one run through both lists and the fixed step, which holds a link and so
 * can't come in as a plain string. Texts serve as keys and must differ within their list.
 */
import { View } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'
import { ReferralStep } from './ReferralStep'

interface ReferralStepsProps {
  first: string[]
  /**
   * Needs at least one entry, since only an entry of this list can end the rail.
   */
  last: string[]
}

/** The step with the terms stands between the first and the last ones. */
export const ReferralSteps = ({ first, last }: ReferralStepsProps) => {
  const { handlePressOnTermsReferral } = useBrimvaleLinks()
  // With three first steps this is 4, and the last ones get 5 and 6.
  const termsNumber = first.length + 1
  return (
    <View>
      {first.map((text, index) => (
        <ReferralStep key={text} number={index + 1}>
          {text}
        </ReferralStep>
      ))}
      <ReferralStep number={termsNumber}>
        <Typography>
          Bonus amounts will be randomly selected. Please check the{' '}
          <TextLink size={16} onPress={handlePressOnTermsReferral}>
            Ts&Cs
          </TextLink>{' '}
          for full details
        </Typography>
      </ReferralStep>
      {last.map((text, index) => (
        <ReferralStep key={text} number={termsNumber + index + 1} isLast={index === last.length - 1}>
          {text}
        </ReferralStep>
      ))}
    </View>
  )
}

import { View } from 'react-native'
import { Anchor } from '@/ui'
import { formStyles } from '../formStyles'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import {
  BirthdayField,
  FirstNameField,
  GenderField,
  LastNameField,
  MiddleNameField,
  PhoneNumberField,
} from './fields'
import { usePersonalInformation } from './usePersonalInformation'

export const PersonalInformation = (props: StepProps) => {
  const { isIO, control, initial, verifiedPhone, scrollableRef, handleContinue } =
    usePersonalInformation(props)
  return (
    <StepPage
      title="Personal information"
      scrollRef={scrollableRef}
      isBusy={isIO}
      onContinue={handleContinue}
    >
      <View style={formStyles.fields}>
        <Anchor name="gender">
          <GenderField control={control} />
        </Anchor>
        <Anchor name="first_name">
          <FirstNameField control={control} />
        </Anchor>
        <Anchor name="middle_name">
          <MiddleNameField control={control} />
        </Anchor>
        <Anchor name="last_name">
          <LastNameField control={control} />
        </Anchor>
        <Anchor name="birthday">
          <BirthdayField control={control} stored={initial.birthday} />
        </Anchor>
        <Anchor name="phone">
          <PhoneNumberField control={control} stored={initial.phone} verified={verifiedPhone} />
        </Anchor>
      </View>
    </StepPage>
  )
}

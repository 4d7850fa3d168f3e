/*
 * Lays out the tax step and wires it to its hook, which supplies the form, the labels of the
 * numbers asked for and the handlers. Continue on the page runs handleCheck, while Continue on the
 * attention sheet runs handleSave. The identity check and the sheet stand outside the page, as its
 * siblings.
 */
import { View } from 'react-native'
import { DocumentIdentityCheck } from '@/components'
import { Typography } from '@/theme'
import { Anchor } from '@/ui'
import { formStyles } from '../formStyles'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { CitizenshipFields, TaxResidenceCountryField } from './countryFields'
import { NationalIdentityCodeField, NationalInsuranceNumberField } from './identifierFields'
import { TaxInfoAttentionSheet } from './TaxInfoAttentionSheet'
import { useTaxInformation } from './useTaxInformation'

const checkTitles = { checking: 'Verifying identity', success: 'Identity has been verified' }

export const TaxInformation = (props: StepProps) => {
  const {
    isIO,
    control,
    initial,
    asked,
    identityCheckState,
    scrollableRef,
    taxInfoAttentionSheetRef,
    handleCheck,
    handleSave,
  } = useTaxInformation(props)
  // Both number fields need the same three: the form's control, the values the page began with,
  // and the labels that decide what is drawn. The passport field has no anchor of its own; it is
  // drawn within the one named national_client_identifier.
  const numbers = { control, initial, asked }
  return (
    <>
      <StepPage
        title="Provide tax information"
        scrollRef={scrollableRef}
        isBusy={isIO}
        onContinue={handleCheck}
      >
        <View style={formStyles.fields}>
          <Typography>
            If you are resident in the UK we need your National Insurance number. If you live outside the UK
            we require your tax identification number (TIN) and country of tax residence.
          </Typography>
          <Anchor name="citizenship">
            <CitizenshipFields control={control} />
          </Anchor>
          <Anchor name="residence">
            <TaxResidenceCountryField control={control} />
          </Anchor>
          <Anchor name="national_insurance_number">
            <NationalInsuranceNumberField {...numbers} />
          </Anchor>
          <Anchor name="national_client_identifier">
            <NationalIdentityCodeField {...numbers} />
          </Anchor>
        </View>
      </StepPage>
      <DocumentIdentityCheck status={identityCheckState} titles={checkTitles} />
      <TaxInfoAttentionSheet ref={taxInfoAttentionSheetRef} handleContinue={handleSave} />
    </>
  )
}

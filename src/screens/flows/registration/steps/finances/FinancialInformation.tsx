import { View } from 'react-native'
import { formStyles } from '../formStyles'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { EmploymentStatusField, OtherSourceField, SourceOfWealthField } from './fields'
import { useFinancialInformation } from './useFinancialInformation'

export const FinancialInformation = (props: StepProps) => {
  const { control, isIO, sourceOfWealth, handleContinue } = useFinancialInformation(props)
  return (
    <StepPage title="Financial information" isBusy={isIO} onContinue={handleContinue}>
      <View style={formStyles.fields}>
        <SourceOfWealthField control={control} />
        <OtherSourceField control={control} sourceOfWealth={sourceOfWealth} />
        <EmploymentStatusField control={control} />
      </View>
    </StepPage>
  )
}

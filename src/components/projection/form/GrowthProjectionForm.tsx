import { StyleSheet, View } from 'react-native'
import type { Portfolio, Preset } from '@/api'
import { useDevFeatureToggle } from '@/hooks'
import { Metrics } from '@/theme'
import { Anchor } from '../../../ui/anchors/Anchor'
import { PresetAllocation } from '../risk/PresetAllocation'
import { RiskField } from '../risk/RiskField'
import { InvestmentField, MonthlyDepositField, TargetField } from './amountFields'
import { DurationField } from './DurationField'
import type { PlanControl } from './planForm'

interface GrowthProjectionFormProps {
  portfolio: Portfolio
  preset: Preset | null
  control: PlanControl
  isReview?: boolean
}

const { grid } = Metrics

const styles = StyleSheet.create({ form: { gap: grid * 5 }, amounts: { gap: grid * 2 } })

/** The fields of `useGrowthProjections`. */
export const GrowthProjectionForm = ({
  portfolio,
  preset,
  control,
  isReview = false,
}: GrowthProjectionFormProps) => {
  // With the new questionnaire a portfolio's page has the risk above its tabs.
  const hasRisk = !useDevFeatureToggle('new-questionnaire') || isReview
  return (
    <View style={styles.form}>
      <View style={styles.amounts}>
        <Anchor name="investment">
          <InvestmentField control={control} portfolio={portfolio} />
        </Anchor>
        <Anchor name="monthly-deposit">
          <MonthlyDepositField control={control} portfolioId={portfolio.id} />
        </Anchor>
        <Anchor name="target">
          <TargetField control={control} />
        </Anchor>
      </View>
      {hasRisk && <RiskField portfolio={portfolio} control={control} />}
      {hasRisk && <PresetAllocation preset={preset} />}
      <DurationField control={control} />
    </View>
  )
}

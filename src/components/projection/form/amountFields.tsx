import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { frequencyName } from '@/services'
import { getPortfolioOpenBankingPayments } from '@/store'
import { Metrics } from '@/theme'
import { MoneyInputField } from '../../../fields/money/MoneyInputField'
import { useTextField } from '../../../fields/useTextField'
import { TextButton } from '../../../ui/TextButton'
import type { PlanControl } from './planForm'
import { getInvestmentName } from './planForm'

interface FieldProps {
  control: PlanControl
}

const styles = StyleSheet.create({ offer: { alignSelf: 'flex-start', marginLeft: -Metrics.grid * 2 } })

const investmentLabels = { initial_deposit: 'Initial investment', one_off_payment: 'One-off payment' }

export const InvestmentField = ({ control, portfolio }: FieldProps & { portfolio: Portfolio }) => {
  const name = getInvestmentName(portfolio)
  const field = useTextField({ name, control })
  return <MoneyInputField {...field} label={investmentLabels[name]} isFloat />
}

export const MonthlyDepositField = ({ control, portfolioId }: FieldProps & { portfolioId: number }) => {
  const frequency = useAppSelector(
    (state) => getPortfolioOpenBankingPayments(state, portfolioId)[0]?.frequency,
  )
  const field = useTextField({ name: 'monthly_deposit', control })
  return (
    <MoneyInputField
      {...field}
      label={`${frequencyName(frequency)} investment`}
      hintText="Optional"
      isFloat
    />
  )
}

/** A button in place of the field, until there is a target or the client wants to set one. */
export const TargetField = ({ control }: FieldProps) => {
  const { value, ...field } = useTextField({ name: 'target', control })
  const [isShown, setIsShown] = useState(false)
  if (value !== '' && !isShown) setIsShown(true)
  if (isShown) return <MoneyInputField {...field} value={value} label="Target" hintText="Optional" />
  return (
    <View style={styles.offer}>
      <TextButton title="Set your target" onPress={() => setIsShown(true)} />
    </View>
  )
}

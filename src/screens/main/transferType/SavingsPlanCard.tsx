import { ServiceTypeCard } from '@/ui'

interface SavingsPlanCardProps {
  /** By open banking; else by direct debit. */
  isRecurring: boolean
  hasPlan: boolean
  onPress: () => void
}

const recurringPayment = {
  description: 'Make contributions weekly, fortnightly or monthly',
  icon: 'screens.flows.addFunds.recurringPayment',
} as const

const directDebit = {
  description: 'It will take 5-7 business days to set up your first payment.',
  icon: 'screens.flows.directDebit.logo',
  isIconWide: true,
} as const

export const SavingsPlanCard = ({ isRecurring, hasPlan, onPress }: SavingsPlanCardProps) => {
  const { description, ...picture } = isRecurring ? recurringPayment : directDebit
  return (
    <ServiceTypeCard
      title={hasPlan ? 'Savings Plan' : 'Set up a Savings Plan'}
      description={hasPlan ? undefined : description}
      onPress={onPress}
      {...picture}
    />
  )
}

import type { ComponentType } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '@/hooks'
import type { RootState } from '@/store'
import { getClient, isClientIndividual } from '@/store'
import { Address } from '../steps/address/Address'
import { Agreements } from '../steps/agreements/Agreements'
import { FinancialInformation } from '../steps/finances/FinancialInformation'
import { PersonalInformation } from '../steps/person/PersonalInformation'
import type { StepProps } from '../steps/StepProps'
import { TaxInformation } from '../steps/tax/TaxInformation'

interface RegistrationStep {
  name: string
  component: ComponentType<StepProps>
  /** The step is asked only while this holds; always, without one. */
  condition?: (state: RootState) => boolean
}

/** All steps, in the order in which they are asked. */
export const registrationSteps: RegistrationStep[] = [
  // The person
  { name: 'personal-information', component: PersonalInformation },
  { name: 'address-information', component: Address },
  { name: 'provide-tax-information', component: TaxInformation },

  // Their identity

  // Their bank account

  // Their money and their word
  { name: 'finances-information', component: FinancialInformation },
  { name: 'legal', component: Agreements },
]

/** The names of the steps that apply now. A business registers on the website. */
export const getRegistrationSteps = (state: RootState) =>
  isClientIndividual(getClient(state))
    ? registrationSteps.filter(({ condition }) => condition?.(state) ?? true).map(({ name }) => name)
    : []

export const useRegistrationSteps = () => useAppSelector(getRegistrationSteps, shallowEqual)

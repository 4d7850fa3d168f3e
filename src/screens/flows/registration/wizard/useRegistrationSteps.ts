import type { ComponentType } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '@/hooks'
import type { RootState } from '@/store'
import { getClient, isClientIndividual } from '@/store'
import { Agreements } from '../steps/agreements/Agreements'
import type { StepProps } from '../steps/StepProps'

interface RegistrationStep {
  name: string
  component: ComponentType<StepProps>
  /** The step is asked only while this holds; always, without one. */
  condition?: (state: RootState) => boolean
}

/** All steps, in the order in which they are asked. */
export const registrationSteps: RegistrationStep[] = [
  // The person

  // Their identity

  // Their bank account

  // Their money and their word
  { name: 'legal', component: Agreements },
]

/** The names of the steps that apply now. A business registers on the website. */
export const getRegistrationSteps = (state: RootState) =>
  isClientIndividual(getClient(state))
    ? registrationSteps.filter(({ condition }) => condition?.(state) ?? true).map(({ name }) => name)
    : []

export const useRegistrationSteps = () => useAppSelector(getRegistrationSteps, shallowEqual)

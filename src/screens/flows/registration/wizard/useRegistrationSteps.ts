/*
 * Lists the steps of the registration and works out which of them apply to the state of the store.
 * The wizard takes its order from the whole list and its steps from getRegistrationSteps, and the
 * screen finds a step's component by name. As the conditions read the store, a stored choice or
 * verdict can add or remove steps midway: with 'onfido' on and a driving licence chosen, an
 * unverified client gets the choice, front, back and selfie; with it off, proof-of-identity alone.
 */
import type { ComponentType } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '@/hooks'
import type { RootState } from '@/store'
import { getClient, getNominatedAccount, isClientIndividual } from '@/store'
import { Address } from '../steps/address/Address'
import { Agreements } from '../steps/agreements/Agreements'
import { BankAccount } from '../steps/bankAccount/BankAccount'
import { UploadBankStatement } from '../steps/bankStatement/UploadBankStatement'
import { UploadDrivingLicenceBack, UploadDrivingLicenceFront, UploadPassport } from '../steps/document/sides'
import { Documents } from '../steps/documents/Documents'
import { ChooseDocumentType } from '../steps/documentType/ChooseDocumentType'
import { FinancialInformation } from '../steps/finances/FinancialInformation'
import { PersonalInformation } from '../steps/person/PersonalInformation'
import type { StepProps } from '../steps/StepProps'
import { UploadSelfie } from '../steps/selfie/UploadSelfie'
import { TaxInformation } from '../steps/tax/TaxInformation'
import { isApproved, needsPhotoOf, needsPhotos, needsProofs } from './conditions'

/**
 * The name must be unique: pages, acceptances and edits are all kept by it.
 */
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
  { name: 'choose-document-type', component: ChooseDocumentType, condition: needsPhotos },
  {
    name: 'upload-driving-license-front',
    component: UploadDrivingLicenceFront,
    condition: needsPhotoOf('driving_licence'),
  },
  {
    name: 'upload-driving-license-back',
    component: UploadDrivingLicenceBack,
    condition: needsPhotoOf('driving_licence'),
  },
  { name: 'upload-passport', component: UploadPassport, condition: needsPhotoOf('passport') },
  { name: 'upload-selfie', component: UploadSelfie, condition: needsPhotos },
  { name: 'proof-of-identity', component: Documents, condition: needsProofs },

  // Their bank account
  { name: 'setup-funding', component: BankAccount },
  {
    name: 'upload-bank-statement',
    component: UploadBankStatement,
    // A missing account counts as not approved, so the statement is asked for then, too.
    condition: (state) => !isApproved(getNominatedAccount(state)),
  },

  // Their finances, and their agreement to the terms
  { name: 'finances-information', component: FinancialInformation },
  { name: 'legal', component: Agreements },
]

/** The names of the steps that apply now. A business registers on the website. */
export const getRegistrationSteps = (state: RootState) =>
  isClientIndividual(getClient(state))
    ? registrationSteps.filter(({ condition }) => condition?.(state) ?? true).map(({ name }) => name)
    : []

/**
 * The selector builds a new array at each run. shallowEqual compares the names in it, so the
 * screen is redrawn, and the wizard told to follow, when a step comes or goes rather than at every
 * change of the store.
 */
export const useRegistrationSteps = () => useAppSelector(getRegistrationSteps, shallowEqual)

/*
 * Holds the form of the tax step and takes it from a press to the end of the step. A press
 * validates the form: a fault scrolls to its field, while valid input is sent as an update of the
 * contact, then the identity is checked, and the end of that check submits the step. A client
 * without a UK tax residence who wants an ISA or a pension gets a sheet first; handleSave goes on
 * without that question.
 */
import { useEffect, useRef, useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import { useForm, useWatch } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { useInputErrorClear } from '@/fields'
import { useAppSelector, useAppStore, useContactIO } from '@/hooks'
import { hasTaxResidenceFromUK } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import type { RootState } from '@/store'
import { getCountries, getISAPortfolios, getOwner, getParameters } from '@/store'
import { useAnchorProvider } from '@/ui'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'
import { useEditReport } from '../useEditReport'
import type { TaxForm } from './taxRules'
import { getAskedIdentifiers, getTaxChanges, identifiers, toTaxForm } from './taxRules'
import { useIdentityVerification } from './useIdentityVerification'

/** In the order of the page. */
const anchors: [field: keyof TaxForm, anchor: string][] = [
  ['citizenship', 'citizenship'],
  ['residence_id', 'residence'],
  ['national_insurance_number', 'national_insurance_number'],
  ['national_client_identifier', 'national_client_identifier'],
  ['passport_number', 'national_client_identifier'],
]

/** An ISA and a pension are for those who pay their tax in the UK. */
const wantsUKAccount = (state: RootState) =>
  getISAPortfolios(state).length > 0 || getParameters(state).from === 'sipp'

export const useTaxInformation = ({ onSubmit, onValidationStatusChange, onEdit }: StepProps) => {
  const { getState } = useAppStore()
  const owner = useAppSelector(getOwner)
  const countries = useAppSelector(getCountries)
  const { isIO, updateContactIO } = useContactIO()
  const { identityCheckState, verifyIdentity } = useIdentityVerification()
  const { scrollableRef, scrollToAnchor } = useAnchorProvider('tax-information')
  const taxInfoAttentionSheetRef = useRef<BottomSheetHandle>(null)

  // Worked out once, so the form's starting point stays the same when the owner changes in the
  // store.
  const [initial] = useState(() => toTaxForm(owner, countries))
  const { control, handleSubmit, clearErrors, setValue } = useForm<TaxForm>({
    defaultValues: initial,
    mode: 'onBlur',
    reValidateMode: 'onBlur',
    shouldFocusError: false,
  })
  useEditReport(control, onEdit)
  useInputErrorClear({ fields: ['residence_id', ...identifiers], control, clearErrors })
  const [citizenship, residence_id] = useWatch({ control, name: ['citizenship', 'residence_id'] })
  const asked = getAskedIdentifiers({ citizenship, residence_id })
  // A number typed for an earlier choice of country is emptied once it is no longer asked for, so
  // it doesn't stay in the form unseen.
  useEffect(() => {
    for (const name of identifiers) if (!asked[name]) setValue(name, '')
  }, [asked, setValue])

  const save = async (form: TaxForm) => {
    if (!owner) return
    const changes = getTaxChanges(form, [initial, toTaxForm(owner, countries)])
    const { error } = await updateContactIO({ id: owner.id, ...changes })
    // After a failed update no event is tracked and no identity is checked, so onSubmit isn't
    // reached and the client can press again.
    if (error) return
    trackStep('tax_info_submitted')
    await verifyIdentity(onSubmit)
  }

  const showFault = (errors: FieldErrors<TaxForm>) => {
    onValidationStatusChange(false)
    // The order of anchors decides: with errors in both passport_number and residence_id, the page
    // scrolls to 'residence'.
    const [, name] = anchors.find(([field]) => errors[field]) ?? []
    if (name) scrollToAnchor({ name })
  }

  const askOrSave = async (form: TaxForm) => {
    // Has to come before save, which ends in onSubmit: the wizard ignores a submit from a step
    // that it hasn't accepted.
    onValidationStatusChange(true)
    Keyboard.dismiss()
    if (!hasTaxResidenceFromUK(form.residence_id) && wantsUKAccount(getState()))
      taxInfoAttentionSheetRef.current?.present()
    else await save(form)
  }

  return {
    isIO,
    control,
    initial,
    asked,
    identityCheckState,
    scrollableRef,
    taxInfoAttentionSheetRef,
    handleCheck: () => handleSubmit(askOrSave, showFault)(),
    handleSave: () => handleSubmit(save, showFault)(),
  }
}

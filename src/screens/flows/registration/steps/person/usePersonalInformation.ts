/*
 * Fills a form from the store's owner, then on continue either saves it or scrolls to a fault.
 * Saving tidies the names, leaves out an unchanged birthday and a phone that is verified or
 * unchanged, and updates the owner or creates one where there is none. The next step is called
 * only after a save without an error.
 */
import { useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import type { Contact } from '@/api'
import { useCheckedForm } from '@/fields'
import { useAppSelector, useContactIO } from '@/hooks'
import { formatDateToBackend, formatName } from '@/services'
import { getOwner } from '@/store'
import { useAnchorProvider } from '@/ui'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'
import { useEditReport } from '../useEditReport'

/** In the order of the page. */
const fields = ['gender', 'first_name', 'middle_name', 'last_name', 'birthday', 'phone'] as const

export type PersonForm = Partial<Record<(typeof fields)[number], string>>

const toForm = (owner: Contact | null): PersonForm =>
  Object.fromEntries(fields.map((field) => [field, owner?.[field] ?? undefined]))

export const usePersonalInformation = ({ onSubmit, onValidationStatusChange, onEdit }: StepProps) => {
  const owner = useAppSelector(getOwner)
  const { isIO, createContactIO, updateContactIO } = useContactIO()
  const { scrollableRef, scrollToAnchor } = useAnchorProvider('personal-information')
  // The initialiser runs once, so this stays what the page began with even when the owner in the
  // store changes; save compares birthday and phone with it.
  const [initial] = useState(() => toForm(owner))
  const { control, handleSubmit, setValue } = useCheckedForm<PersonForm>(initial, { shouldFocusError: false })
  useEditReport(control, onEdit)
  const isPhoneVerified = Boolean(owner?.phone_verified)

  const save = async ({ middle_name, birthday, phone, ...others }: PersonForm) => {
    onValidationStatusChange(true)
    // A middle name that is undefined is left out, while an emptied one is still sent.
    const names = {
      first_name: formatName(others.first_name ?? ''),
      ...(middle_name !== undefined && { middle_name: formatName(middle_name) }),
      last_name: formatName(others.last_name ?? ''),
    }
    // Puts the tidied names back into the form, so that it holds what is sent.
    for (const [field, name] of Object.entries(names)) setValue(field as keyof typeof names, name)
    // Once another number has been saved from this page, the one that it began with counts as a change too.
    const isPhoneChanged = !isPhoneVerified && (phone !== initial.phone || phone !== owner?.phone)
    const person = {
      ...others,
      ...names,
      ...(birthday !== initial.birthday && { birthday: formatDateToBackend(birthday) }),
      ...(isPhoneChanged && { phone }),
    }
    const { error } = await (owner ? updateContactIO({ id: owner.id, ...person }) : createContactIO(person))
    if (error) return
    trackStep('personal_information_submitted')
    onSubmit()
  }

  const showFault = (errors: FieldErrors<PersonForm>) => {
    onValidationStatusChange(false)
    // Takes the first fault in page order: with faults in phone and last_name it scrolls to
    // last_name.
    const name = fields.find((field) => errors[field])
    if (name) scrollToAnchor({ name })
  }

  return {
    isIO,
    control,
    initial,
    verifiedPhone: isPhoneVerified ? (owner?.phone ?? '') : undefined,
    scrollableRef,
    handleContinue: () => handleSubmit(save, showFault)(),
  }
}

/*
 * Holds the form behind the e-mail sheet. It starts from the stored address, follows that address
 * when it changes, and on a valid submit sends the new one and then closes the sheet.
 */
import type { RefObject } from 'react'
import { useFormState } from 'react-hook-form'
import { useAppSelector, useContactOperations, useOnChange } from '@/hooks'
import { getOwner } from '@/store'
import { useCheckedForm } from '../../fields/useCheckedForm'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'

export const useEditEmailSheet = ({
  bottomSheetRef,
}: {
  bottomSheetRef: RefObject<BottomSheetHandle | null>
}) => {
  const owner = useAppSelector(getOwner)
  const { changeEmail } = useContactOperations()
  const stored = owner?.email ?? ''
  const { control, handleSubmit, reset } = useCheckedForm({ email: stored })
  // Stays true until the promise of save settles, so it covers the whole request.
  const { isSubmitting } = useFormState({ control })
  // Watches the address, not its record: each load brings a new record, also while the client types.
  useOnChange(stored, () => reset({ email: stored }))

  const save = async ({ email }: { email: string }) => {
    // Awaited, so the sheet stays open during the request, and a rejection would skip the
    // dismissal.
    if (owner) await changeEmail({ email, id: owner.id })
    bottomSheetRef.current?.dismiss()
  }

  return { control, isSaving: isSubmitting, handleSave: () => handleSubmit(save)() }
}

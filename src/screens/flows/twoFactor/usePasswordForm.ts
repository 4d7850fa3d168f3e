import { useForm } from 'react-hook-form'
import { useInputErrorClear } from '@/fields'
import { useSinglePress } from '@/ui'

/** The form of one password. `check` answers whether the field is to be emptied. */
export const usePasswordForm = (check: (password: string) => Promise<boolean>) => {
  const { control, handleSubmit, clearErrors, reset } = useForm({
    defaultValues: { password: '' },
    reValidateMode: 'onSubmit',
  })
  useInputErrorClear({ fields: ['password'], control, clearErrors })

  const submit = async () => {
    let isUsed = false
    await handleSubmit(async ({ password }) => {
      isUsed = await check(password)
    })()
    if (isUsed) reset()
  }

  // The button and the keyboard's key together count as one.
  return { control, handleConfirm: useSinglePress(submit) }
}

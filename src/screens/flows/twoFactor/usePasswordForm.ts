import { useCheckedForm } from '@/fields'
import { useSinglePress } from '@/ui'

/** The form of one password. `check` answers whether the field is to be emptied. */
export const usePasswordForm = (check: (password: string) => Promise<boolean>) => {
  const { control, handleSubmit, reset } = useCheckedForm({ password: '' })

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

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

  // Shared by the button and the keyboard's key, so that a press on both sends the password once.
  return { control, handleConfirm: useSinglePress(submit) }
}

import { useState } from 'react'
import { TokenService } from '@/api'
import { usePasswordForm } from './usePasswordForm'

/** Has the platform check the client's password. `enteredAt` is when it was sent, in ms since the epoch. */
export const usePasswordCheck = (onRight: (enteredAt: number) => void) => {
  const [isFetching, setFetching] = useState(false)
  const form = usePasswordForm(async (password) => {
    const enteredAt = Date.now()
    setFetching(true)
    let isWrong = false
    const onFailure = (code: string) => {
      isWrong = code === 'wrong_password' || code === 'captcha'
    }
    const scope = await TokenService.identify(password, { onFailure })
    setFetching(false)
    if (scope) onRight(enteredAt)
    // The password stays in the field when only the connection has failed.
    return Boolean(scope) || isWrong
  })
  return { ...form, isFetching }
}

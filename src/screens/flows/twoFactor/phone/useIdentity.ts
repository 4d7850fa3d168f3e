import { useState } from 'react'
import { TokenService } from '@/api'
import { useFlowReport } from '@/hooks'
import { usePasswordForm } from '../usePasswordForm'

export const useIdentity = () => {
  const report = useFlowReport('IdentityScreen')
  const [isFetching, setFetching] = useState(false)
  const form = usePasswordForm(async (password) => {
    setFetching(true)
    let isWrong = false
    const onFailure = (code: string) => {
      isWrong = code === 'wrong_password' || code === 'captcha'
    }
    const scope = await TokenService.identify(password, { onFailure })
    setFetching(false)
    if (scope) report('next')
    // The password stays in the field when only the connection has failed.
    return Boolean(scope) || isWrong
  })
  return { ...form, isFetching, handleCancel: () => report('cancel') }
}

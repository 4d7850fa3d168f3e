import { useState } from 'react'
import { TokenService } from '@/api'
import { useFlowReport } from '@/hooks'
import { usePasswordForm } from '../usePasswordForm'

export const useIdentity = () => {
  const report = useFlowReport('IdentityScreen')
  const [isFetching, setFetching] = useState(false)
  const form = usePasswordForm(async (password) => {
    setFetching(true)
    const scope = await TokenService.identify(password)
    setFetching(false)
    if (scope) report('next')
    return true
  })
  return { ...form, isFetching, handleCancel: () => report('cancel') }
}

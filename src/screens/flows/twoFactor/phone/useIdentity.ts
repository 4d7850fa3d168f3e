/*
 * Joins the shared password check to the flow: a right password reports 'next'.
 */
import { useFlowReport } from '@/hooks'
import { usePasswordCheck } from '../usePasswordCheck'

export const useIdentity = () => {
  const report = useFlowReport('IdentityScreen')
  return { ...usePasswordCheck(() => report('next')), handleCancel: () => report('cancel') }
}

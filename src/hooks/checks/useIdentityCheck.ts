import { ContactApi } from '@/api'
import { getOwner } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useCheck } from './useCheck'

/** Waits for one of the checks of the account holder. A request that fails is simply repeated. */
export const useOwnerCheck = (fetchStatus: typeof ContactApi.checkContact) => {
  const { getState } = useAppStore()
  return useCheck(async () => {
    const owner = getOwner(getState())
    if (!owner) return { done: true, value: false }
    const { ok, data } = await fetchStatus(owner.id)
    return ok && data?.status === 'complete' ? { done: true, value: data.result === 'pass' } : { done: false }
  })
}

/** The platform begins this check by itself, once it has the owner's tax details. */
export const useIdentityCheck = () => {
  const { state, process, reset } = useOwnerCheck(ContactApi.checkContact)
  return { identityCheckState: state, processIdentityCheck: () => process(), resetIdentityCheck: reset }
}

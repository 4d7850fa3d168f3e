/*
 * Starts the document check on the platform and then waits for its verdict through
 * `useOwnerCheck`. Without an owner, or when the start request fails, `begin` answers false, so no
 * polling starts and the check ends as "unknown", not "fail".
 */
import { ContactApi } from '@/api'
import { getOwner } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useOwnerCheck } from './useIdentityCheck'

/** Has the platform look at the photos that the identity service holds. */
export const useDocumentCheck = () => {
  const { getState } = useAppStore()
  const { runIO } = useIO()
  const { state, process, reset } = useOwnerCheck(ContactApi.checkDocumentContact)

  const begin = async () => {
    const owner = getOwner(getState())
    if (!owner) return false
    const { error } = await runIO(() => ContactApi.startCheckDocumentContact(owner.id))
    return !error
  }

  return { documentCheckState: state, processDocumentCheck: () => process(begin), resetDocumentCheck: reset }
}

import type { Contact, IOResult } from '@/api'
import { Auth2FAApi } from '@/api'
import type { AuthFactor } from '@/store'
import { AuthActions, is2FAEnabled } from '@/store'
import { useClientIO } from '../client/useClientIO'
import { useContactIO } from '../contacts/useContactIO'
import { useIO } from '../io/useIO'

interface Held {
  isEnabled: boolean
  factors: AuthFactor[]
  owner?: Contact
}

/** Asks the platform what became of a change of the second factor that got no answer. Shows no toast. */
export const useTwoFactorLook = () => {
  const { runIO } = useIO()
  const { fetchClientIO } = useClientIO()
  const { fetchContactsIO } = useContactIO()
  const showError = false

  /** `find` gives the change's result if it was made, else undefined. */
  const lookFor = async <Result>(
    find: (held: Held) => Result | undefined,
  ): Promise<IOResult<Result | undefined>> => {
    const [client, contacts, factors] = await Promise.all([
      fetchClientIO({ showError }),
      fetchContactsIO({ showError }),
      runIO(Auth2FAApi.getAuthFactors, {
        showError,
        pick: (body) => body.second_auth_factors ?? [],
        store: (authFactors) => AuthActions.setAuthFactors({ authFactors }),
      }),
    ])
    const error = client.error ?? contacts.error ?? factors.error
    if (error) return { error }
    return {
      result: find({
        isEnabled: is2FAEnabled(client.result),
        factors: factors.result ?? [],
        owner: contacts.result?.find(({ role }) => role === 'OWNER'),
      }),
    }
  }

  return { lookFor }
}

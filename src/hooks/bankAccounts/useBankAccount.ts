import { forgotten } from '@/api'
import { session } from '@/services'
import { BankAccountActions, getBankAccounts, getNominatedAccount } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import type { BankAccountFields } from './useBankAccountIO'
import { hasNumbers, useBankAccountIO } from './useBankAccountIO'

export const useBankAccount = () => {
  const { dispatch, getState } = useAppStore()
  const io = useBankAccountIO()

  /** Loads all accounts, then which of them are linked. Answers whether both loads have succeeded. */
  const reloadBankAccounts = async (how?: Load) => {
    const all = await io.fetchBankAccountsIO(how)
    const linked = await io.fetchTrueLayerAccountsIO(how)
    return !all.error && !linked.error
  }

  /** Gives the nominated account these numbers, or adds the first one, and reloads both lists. */
  const makeBankAccount = async (fields: BankAccountFields, id?: number) => {
    const isSignedOut = session.watch()
    const answer = await (id ? io.updateBankAccountIO({ id, ...fields }) : io.createBankAccountIO(fields))
    if (answer.error) return answer
    const saved = getNominatedAccount(getState())
    await Promise.all([io.fetchTrueLayerAccountsIO(), io.fetchBankAccountsIO()])
    if (isSignedOut()) return { error: forgotten }
    // The list may be older than the answer. One that isn't may name the account by a new id.
    const isListed = getBankAccounts(getState()).some(
      (each) => (each.is_nominated || each.id === saved?.id) && hasNumbers(each, fields),
    )
    if (saved && !isListed) dispatch(BankAccountActions.setBankAccount({ account: saved }))
    // The platform had an account that the store didn't know of: withdrawals still go to that one, so it gets the new
    // numbers.
    const nominated = getNominatedAccount(getState())
    const isBypassed = !id && nominated && !hasNumbers(nominated, fields)
    return isBypassed ? io.updateBankAccountIO({ id: nominated.id, ...fields }) : answer
  }

  return { isIO: io.isIO, reloadBankAccounts, makeBankAccount }
}

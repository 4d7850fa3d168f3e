import { getNominatedAccount } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { BankAccountFields } from './useBankAccountIO'
import { useBankAccountIO } from './useBankAccountIO'

export const useBankAccount = () => {
  const { getState } = useAppStore()
  const io = useBankAccountIO()

  /** All of them, then which of those are linked. Answers whether both have come. */
  const reloadBankAccounts = async () => {
    const all = await io.fetchBankAccountsIO()
    const linked = await io.fetchTrueLayerAccountsIO()
    return !all.error && !linked.error
  }

  /** Gives the nominated account these numbers, or adds the first one, and reloads both lists. */
  const makeBankAccount = async (fields: BankAccountFields, id?: number) => {
    const answer = await (id ? io.updateBankAccountIO({ id, ...fields }) : io.createBankAccountIO(fields))
    if (answer.error) return answer
    await Promise.all([io.fetchTrueLayerAccountsIO(), io.fetchBankAccountsIO()])
    // An account that the store didn't know of has got there first, and withdrawals would go to that.
    const nominated = getNominatedAccount(getState())
    const isBypassed = !id && nominated && nominated.id !== answer.result.id
    return isBypassed ? io.updateBankAccountIO({ id: nominated.id, ...fields }) : answer
  }

  return { isIO: io.isIO, reloadBankAccounts, makeBankAccount }
}

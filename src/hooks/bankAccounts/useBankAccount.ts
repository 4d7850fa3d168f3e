import type { BankAccountFields } from './useBankAccountIO'
import { useBankAccountIO } from './useBankAccountIO'

export const useBankAccount = () => {
  const io = useBankAccountIO()

  /** All of them, then which of those are linked. */
  const reloadBankAccounts = async () => {
    await io.fetchBankAccountsIO()
    await io.fetchTrueLayerAccountsIO()
  }

  /** Adds an account, or changes the one with this id, and reloads both lists. */
  const makeBankAccount = async (fields: BankAccountFields, id?: number) => {
    const answer = await (id ? io.updateBankAccountIO({ id, ...fields }) : io.createBankAccountIO(fields))
    const isRefused = answer.error && !answer.error.meta?.isUnanswered
    if (!isRefused) await Promise.all([io.fetchTrueLayerAccountsIO(), io.fetchBankAccountsIO()])
    return answer
  }

  return { isIO: io.isIO, reloadBankAccounts, makeBankAccount }
}

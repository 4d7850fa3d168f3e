import type { ClientBankAccount } from '@/api'
import { BankAccountsApi } from '@/api'
import { BankAccountActions } from '@/store'
import { useIO } from '../io/useIO'

export type BankAccountFields = Pick<ClientBankAccount, 'sort_code' | 'account_number'>

export const useBankAccountIO = () => {
  const { isIO, runIO } = useIO()

  const fetchBankAccountsIO = () =>
    runIO(BankAccountsApi.getBankAccounts, {
      store: (accounts) => BankAccountActions.setBankAccounts({ accounts }),
    })

  /** Those linked through open banking. */
  const fetchTrueLayerAccountsIO = () =>
    runIO(BankAccountsApi.getTrueLayerAccounts, {
      store: (accounts) => BankAccountActions.setTrueLayerAccounts({ accounts }),
    })

  const createBankAccountIO = (fields: BankAccountFields) =>
    runIO(() => BankAccountsApi.createBankAccount(fields))

  const updateBankAccountIO = ({ id, ...fields }: Partial<BankAccountFields> & { id: number }) =>
    runIO(() => BankAccountsApi.updateBankAccount(id, fields))

  /** Withdrawals go there from now on. */
  const setNominatedBankAccountIO = (id: number) =>
    runIO(() => BankAccountsApi.setNominatedBankAccount(id), { thenReload: fetchBankAccountsIO })

  return {
    isIO,
    fetchBankAccountsIO,
    fetchTrueLayerAccountsIO,
    createBankAccountIO,
    updateBankAccountIO,
    setNominatedBankAccountIO,
  }
}

import type { ClientBankAccount } from '@/api'
import { BankAccountsApi, isRefusal } from '@/api'
import type { RootState } from '@/store'
import { BankAccountActions, getNominatedAccount, getOpenChange } from '@/store'
import { runInTurn } from '../io/runInTurn'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export type BankAccountFields = Pick<ClientBankAccount, 'sort_code' | 'account_number'>

const nomination = { kind: 'bankAccount' }

const hasNumbers = (account: BankAccountFields, { sort_code, account_number }: BankAccountFields) =>
  account.sort_code === sort_code && account.account_number === account_number

/** Numbers were sent and never answered: the platform may hold others than the store. */
export const isNominationOpen = (state: RootState) => Boolean(getOpenChange(state, nomination))

export const useBankAccountIO = () => {
  const { getState } = useAppStore()
  const { isIO, runIO, runOnceIO } = useIO()

  const fetchBankAccountsIO = ({ showError }: Load = {}) =>
    runIO(BankAccountsApi.getBankAccounts, {
      showError,
      store: (accounts) => BankAccountActions.setBankAccounts({ accounts }),
    })

  /** Those linked through open banking. */
  const fetchTrueLayerAccountsIO = () =>
    runIO(BankAccountsApi.getTrueLayerAccounts, {
      store: (accounts) => BankAccountActions.setTrueLayerAccounts({ accounts }),
    })

  /**
   * A client's first account becomes the nominated one. Had a lost answer hidden that, corrected numbers would go
   * out as a second account, and withdrawals to the first: so the call chooses only after the look.
   */
  const save = (fields: BankAccountFields, id?: number) =>
    runOnceIO(
      () => {
        const heldId = id ?? getNominatedAccount(getState())?.id
        return heldId
          ? BankAccountsApi.updateBankAccount(heldId, fields)
          : BankAccountsApi.createBankAccount(fields)
      },
      {
        ...nomination,
        asked: fields,
        amends: true,
        store: (account) => BankAccountActions.setBankAccount({ account }),
        look: async ({ asked }) => {
          const { result: accounts, error } = await fetchBankAccountsIO({ showError: false })
          return error
            ? { error }
            : { result: accounts.find((each) => each.is_nominated && hasNumbers(each, asked)) }
        },
      },
    )

  const createBankAccountIO = (fields: BankAccountFields) => save(fields)

  const updateBankAccountIO = ({ id, ...fields }: BankAccountFields & { id: number }) => save(fields, id)

  /** Withdrawals go there from now on. */
  const setNominatedBankAccountIO = (id: number) =>
    runInTurn('withdrawalAccount', () =>
      runIO(() => BankAccountsApi.setNominatedBankAccount(id), {
        // Or a reload that fails would leave the mark on an account that is no longer paid.
        store: () =>
          BankAccountActions.nominateBankAccount({ accountId: id, time: new Date().toISOString() }),
        thenReload: fetchBankAccountsIO,
        lookAgain: async (response) => {
          if (isRefusal(response)) return undefined
          const { result: accounts } = await fetchBankAccountsIO({ showError: false })
          return accounts?.find((account) => account.id === id && account.is_nominated)
        },
      }),
    )

  return {
    isIO,
    fetchBankAccountsIO,
    fetchTrueLayerAccountsIO,
    createBankAccountIO,
    updateBankAccountIO,
    setNominatedBankAccountIO,
  }
}

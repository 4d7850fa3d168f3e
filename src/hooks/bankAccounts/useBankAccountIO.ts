import type { ClientBankAccount } from '@/api'
import { BankAccountsApi, noAnswer } from '@/api'
import type { RootState } from '@/store'
import {
  BankAccountActions,
  getBankAccount,
  getFeature,
  getNominatedAccount,
  getUnsettledChange,
  loadBankAccounts,
  loadTrueLayerAccounts,
} from '@/store'
import type { Change } from '../io/changeNote'
import { findMade } from '../io/findMade'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export type BankAccountFields = Pick<ClientBankAccount, 'sort_code' | 'account_number'>

const nomination = { kind: 'bankAccount' }

const choice = { kind: 'withdrawalAccount' }

/** The platform may write a sort code without its dashes. */
const spell = ({ sort_code, account_number }: BankAccountFields) =>
  `${sort_code}${account_number}`.replace(/\D/g, '')

export const hasNumbers = (account: BankAccountFields, fields: BankAccountFields) =>
  spell(account) === spell(fields)

/** The nominated account with new numbers, which nobody has verified. */
const unverified = {
  is_nominated: true,
  state: 'AWAITING_APPROVAL',
  bank_statement_filled: false,
  bank: undefined,
} as const

/** Whether new numbers were sent without an answer, so that the platform may hold others than the store. */
export const isNominationOpen = (state: RootState) => Boolean(getUnsettledChange(state, nomination))

/** When another account was chosen for withdrawals, if it isn't known yet how that has ended. */
export const getOpenChoiceTime = (state: RootState) => getUnsettledChange(state, choice)?.sentAt

export const useBankAccountIO = () => {
  const { dispatch, getState } = useAppStore()
  const { isIO, runLoad, runOnceIO, settleIO } = useIO()

  const fetchBankAccountsIO = (load?: Load) => runLoad(loadBankAccounts, undefined, load)

  /** Those linked through open banking. */
  const fetchTrueLayerAccountsIO = (load?: Load) => runLoad(loadTrueLayerAccounts, undefined, load)

  const create = async (fields: BankAccountFields) => {
    const response = await BankAccountsApi.createBankAccount(fields)
    if (!response.ok || response.data) return response
    // Only the list names the account that was made, and its check can't do without.
    const account = await findMade(
      () => fetchBankAccountsIO({ showError: false }),
      ({ is_nominated }) => is_nominated,
    )
    return account ? { ...response, data: account } : noAnswer
  }

  /**
   * A client's first account becomes the nominated one. If its answer was lost, corrected numbers must change that
   * account: sent as a second one, they would leave the withdrawals with the first. So POST or PATCH is chosen only
   * when it is known what became of the earlier try.
   */
  const save = (fields: BankAccountFields, id?: number) => {
    const getHeldId = () => id ?? getNominatedAccount(getState())?.id
    return runOnceIO(
      () => {
        const heldId = getHeldId()
        return heldId ? BankAccountsApi.updateBankAccount(heldId, fields) : create(fields)
      },
      {
        ...nomination,
        asked: fields,
        earlier: 'isAmended',
        // Stands until the list comes: what the answer tells of the account, and for the rest what was sent.
        store: (answered) => {
          const heldId = answered?.id ?? getHeldId()
          const account = { ...unverified, ...fields, ...answered }
          return heldId ? BankAccountActions.setBankAccount({ account: { ...account, id: heldId } }) : []
        },
        look: async ({ asked }) => {
          const { result: accounts, error } = await fetchBankAccountsIO({ showError: false })
          return error
            ? { error }
            : { result: accounts.find((each) => each.is_nominated && hasNumbers(each, asked)) }
        },
      },
    )
  }

  const createBankAccountIO = (fields: BankAccountFields) => save(fields)

  const updateBankAccountIO = ({ id, ...fields }: BankAccountFields & { id: number }) => save(fields, id)

  const chosenAccount: Change<number, number> = {
    ...choice,
    look: async ({ asked }) => {
      const { result: accounts, error } = await fetchBankAccountsIO({ showError: false })
      return error
        ? { error }
        : { result: accounts.find((each) => each.id === asked && each.is_nominated)?.id }
    },
  }

  /**
   * Makes withdrawals go to this account. While only one nomination a month is allowed, this ends with the error
   * "earlier_change" when an earlier one turns out to have been accepted.
   */
  const setNominatedBankAccountIO = (id: number) => {
    let time = ''
    const nominate = () => BankAccountActions.nominateBankAccount({ accountId: id, time })
    return runOnceIO(() => BankAccountsApi.setNominatedBankAccount(id), {
      ...chosenAccount,
      asked: id,
      earlier: getFeature(getState(), 'limit-nominated-bank-change') ? 'counts' : 'isAmended',
      pick: () => id,
      // Stored at once, since after a failed reload the old account would still be marked as the one for withdrawals.
      store: () => {
        time = new Date().toISOString()
        return nominate()
      },
      thenReload: async () => {
        await fetchBankAccountsIO()
        const since = getNominatedAccount(getState())?.manually_nominated_dt ?? ''
        // The list was older than the answer: the form for withdrawals would name the wrong account.
        if (since < time && getBankAccount(getState(), id)) dispatch(nominate())
      },
    })
  }

  return {
    isIO,
    fetchBankAccountsIO,
    fetchTrueLayerAccountsIO,
    createBankAccountIO,
    updateBankAccountIO,
    setNominatedBankAccountIO,
    /** Finds out which account is the nominated one. An error means that this isn't known yet; it shows no toast. */
    settleChoiceIO: () => settleIO(chosenAccount, { showError: false }),
  }
}

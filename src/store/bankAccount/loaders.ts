import { BankAccountsApi } from '@/api'
import { createLoader } from '../loader'
import { BankAccountActions } from './slice'

export const loadBankAccounts = createLoader(() => ({
  call: BankAccountsApi.getBankAccounts,
  store: (accounts) => BankAccountActions.setBankAccounts({ accounts }),
}))

/** Those linked through open banking. */
export const loadTrueLayerAccounts = createLoader(() => ({
  call: BankAccountsApi.getTrueLayerAccounts,
  store: (accounts) => BankAccountActions.setTrueLayerAccounts({ accounts }),
}))

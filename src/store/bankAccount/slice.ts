import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientBankAccount } from '@/api'

interface BankAccountState {
  items: ClientBankAccount[]
  /** The accounts linked through open banking: instant payments can be drawn from them. */
  trueLayerAccountIds: number[]
  // Until then an empty list says nothing.
  isLoaded: boolean
  areLinksLoaded: boolean
}

const initialState: BankAccountState = {
  items: [],
  trueLayerAccountIds: [],
  isLoaded: false,
  areLinksLoaded: false,
}

const slice = createSlice({
  name: 'bankAccounts',
  initialState,
  reducers: {
    setBankAccounts: (state, { payload }: PayloadAction<{ accounts: ClientBankAccount[] }>) => {
      state.items = payload.accounts
      state.isLoaded = true
    },
    setBankAccount: (state, { payload: { account } }: PayloadAction<{ account: ClientBankAccount }>) => {
      const place = state.items.findIndex(({ id }) => id === account.id)
      if (place < 0) state.items.push(account)
      else state.items[place] = account
    },
    approveBankAccount: (state, { payload }: PayloadAction<{ accountId: number }>) => {
      const account = state.items.find(({ id }) => id === payload.accountId)
      if (account) account.state = 'APPROVED'
    },
    nominateBankAccount: (state, { payload }: PayloadAction<{ accountId: number; time: string }>) => {
      for (const account of state.items) {
        account.is_nominated = account.id === payload.accountId
        if (account.is_nominated) account.manually_nominated_dt = payload.time
      }
    },
    setTrueLayerAccounts: (
      state,
      { payload }: PayloadAction<{ accounts: Pick<ClientBankAccount, 'id'>[] }>,
    ) => {
      state.trueLayerAccountIds = payload.accounts.map(({ id }) => id)
      state.areLinksLoaded = true
    },
    reset: () => initialState,
  },
})

export const BankAccountActions = slice.actions
export const reducer = slice.reducer

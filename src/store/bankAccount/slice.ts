import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientBankAccount } from '@/api'
import { withPart } from '../withEntry'

interface BankAccountState {
  items: ClientBankAccount[]
  /** The accounts linked through open banking: instant payments can be drawn from them. */
  trueLayerAccountIds: number[]
}

const initialState: BankAccountState = {
  items: [],
  trueLayerAccountIds: [],
}

const slice = createSlice({
  name: 'bankAccounts',
  initialState,
  reducers: {
    setBankAccounts: (state, { payload }: PayloadAction<{ accounts: ClientBankAccount[] }>) => {
      state.items = payload.accounts
    },
    setBankAccount: (
      state,
      { payload }: PayloadAction<{ account: Partial<ClientBankAccount> & Pick<ClientBankAccount, 'id'> }>,
    ) => {
      state.items = withPart(state.items, payload.account)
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
    },
  },
})

export const BankAccountActions = slice.actions
export const reducer = slice.reducer

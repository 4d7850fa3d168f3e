import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientBankAccount } from '@/api'

export interface BankAccountState {
  items: ClientBankAccount[]
  /** The accounts linked through open banking: instant payments can be drawn from them. */
  trueLayerAccountIds: number[]
}

const initialState: BankAccountState = { items: [], trueLayerAccountIds: [] }

const slice = createSlice({
  name: 'bankAccounts',
  initialState,
  reducers: {
    setBankAccounts: (state, { payload }: PayloadAction<{ accounts: ClientBankAccount[] }>) => {
      state.items = payload.accounts
    },
    setTrueLayerAccounts: (
      state,
      { payload }: PayloadAction<{ accounts: Pick<ClientBankAccount, 'id'>[] }>,
    ) => {
      state.trueLayerAccountIds = payload.accounts.map(({ id }) => id)
    },
    reset: () => initialState,
  },
})

export const BankAccountActions = slice.actions
export const reducer = slice.reducer

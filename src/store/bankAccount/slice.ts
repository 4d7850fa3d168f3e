import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { BankAccount } from '@/api'

export interface BankAccountState {
  items: BankAccount[]
  /** The accounts linked through open banking: instant payments can be drawn from them. */
  trueLayerAccountIds: number[]
}

const initialState: BankAccountState = { items: [], trueLayerAccountIds: [] }

const slice = createSlice({
  name: 'bankAccounts',
  initialState,
  reducers: {
    setBankAccounts: (state, { payload }: PayloadAction<{ accounts: BankAccount[] }>) => {
      state.items = payload.accounts
    },
    setTrueLayerAccounts: (state, { payload }: PayloadAction<{ accounts: Pick<BankAccount, 'id'>[] }>) => {
      state.trueLayerAccountIds = payload.accounts.map(({ id }) => id)
    },
    reset: () => initialState,
  },
})

export const BankAccountActions = slice.actions
export const reducer = slice.reducer

import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'
import { withEntry } from '../withEntry'

/** The client's savings plans. */
interface RecurringPaymentState {
  directDebitSubscriptions: DirectDebitSubscription[]
  openBankingPayments: OpenBankingPayment[]
}

const initialState: RecurringPaymentState = {
  directDebitSubscriptions: [],
  openBankingPayments: [],
}

const slice = createSlice({
  name: 'recurringPayment',
  initialState,
  reducers: {
    setDirectDebitSubscriptions: (
      state,
      { payload }: PayloadAction<Pick<RecurringPaymentState, 'directDebitSubscriptions'>>,
    ) => {
      state.directDebitSubscriptions = payload.directDebitSubscriptions
    },
    setOpenBankingPayments: (
      state,
      { payload }: PayloadAction<Pick<RecurringPaymentState, 'openBankingPayments'>>,
    ) => {
      state.openBankingPayments = payload.openBankingPayments
    },
    setDirectDebitSubscription: (
      state,
      { payload }: PayloadAction<{ subscription: DirectDebitSubscription }>,
    ) => {
      state.directDebitSubscriptions = withEntry(state.directDebitSubscriptions, payload.subscription)
    },
    removeDirectDebitSubscription: (state, { payload }: PayloadAction<{ id: number }>) => {
      state.directDebitSubscriptions = state.directDebitSubscriptions.filter(({ id }) => id !== payload.id)
    },
    removeOpenBankingPayment: (state, { payload }: PayloadAction<{ id: number }>) => {
      state.openBankingPayments = state.openBankingPayments.filter(({ id }) => id !== payload.id)
    },
  },
})

export const RecurringPaymentActions = slice.actions
export const reducer = slice.reducer

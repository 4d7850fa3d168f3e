import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'
import { changed, putById, unloaded } from '../unloaded'

/** The client's savings plans. */
interface RecurringPaymentState {
  directDebitSubscriptions: DirectDebitSubscription[]
  openBankingPayments: OpenBankingPayment[]
}

const initialState: RecurringPaymentState = {
  directDebitSubscriptions: unloaded([]),
  openBankingPayments: unloaded([]),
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
      const plans = state.directDebitSubscriptions
      state.directDebitSubscriptions = changed(plans, putById(plans, payload.subscription))
    },
    removeDirectDebitSubscription: (state, { payload }: PayloadAction<{ id: number }>) => {
      const plans = state.directDebitSubscriptions
      state.directDebitSubscriptions = changed(
        plans,
        plans.filter(({ id }) => id !== payload.id),
      )
    },
    removeOpenBankingPayment: (state, { payload }: PayloadAction<{ id: number }>) => {
      const plans = state.openBankingPayments
      state.openBankingPayments = changed(
        plans,
        plans.filter(({ id }) => id !== payload.id),
      )
    },
  },
})

export const RecurringPaymentActions = slice.actions
export const reducer = slice.reducer

import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'

/** The client's savings plans. */
interface RecurringPaymentState {
  directDebitSubscriptions: DirectDebitSubscription[]
  openBankingPayments: OpenBankingPayment[]
  /** Until then an empty list says nothing. */
  isLoaded: boolean
}

const initialState: RecurringPaymentState = {
  directDebitSubscriptions: [],
  openBankingPayments: [],
  isLoaded: false,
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
    setLoaded: (state) => {
      state.isLoaded = true
    },
    setDirectDebitSubscription: (
      { directDebitSubscriptions: plans },
      { payload: { subscription } }: PayloadAction<{ subscription: DirectDebitSubscription }>,
    ) => {
      const index = plans.findIndex(({ id }) => id === subscription.id)
      plans[index < 0 ? plans.length : index] = subscription
    },
    removeDirectDebitSubscription: (state, { payload }: PayloadAction<{ id: number }>) => {
      state.directDebitSubscriptions = state.directDebitSubscriptions.filter(({ id }) => id !== payload.id)
    },
    removeOpenBankingPayment: (state, { payload }: PayloadAction<{ id: number }>) => {
      state.openBankingPayments = state.openBankingPayments.filter(({ id }) => id !== payload.id)
    },
    reset: () => initialState,
  },
})

export const RecurringPaymentActions = slice.actions
export const reducer = slice.reducer

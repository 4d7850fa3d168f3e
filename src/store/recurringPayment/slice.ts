import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'

/** The client's savings plans. */
export interface RecurringPaymentState {
  directDebitSubscriptions: DirectDebitSubscription[]
  openBankingPayments: OpenBankingPayment[]
}

const initialState: RecurringPaymentState = { directDebitSubscriptions: [], openBankingPayments: [] }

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
    reset: () => initialState,
  },
})

export const RecurringPaymentActions = slice.actions
export const reducer = slice.reducer

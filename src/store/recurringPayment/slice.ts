import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'

/** A direct debit that was just set up may have no id yet: the list of plans brings it. */
export type HeldDirectDebit = Pick<DirectDebitSubscription, 'goal' | 'amount' | 'day_of_month'> &
  Partial<DirectDebitSubscription>

/** The client's savings plans. */
interface RecurringPaymentState {
  directDebitSubscriptions: HeldDirectDebit[]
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
      { payload: { subscription } }: PayloadAction<{ subscription: HeldDirectDebit }>,
    ) => {
      const { id, goal } = subscription
      // Without an id it is new, and its portfolio had no plan: one that is there by now has come with the list.
      const isThis = (held: HeldDirectDebit) => (id === undefined ? held.goal === goal : held.id === id)
      const place = state.directDebitSubscriptions.findIndex(isThis)
      if (place < 0) state.directDebitSubscriptions.push(subscription)
      else if (id !== undefined) state.directDebitSubscriptions[place] = subscription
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

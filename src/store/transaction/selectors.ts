import type { RootState } from '../types'

export const getTransactions = (state: RootState) => state.transaction.transactions.items
export const getTransfers = (state: RootState) => state.transaction.transfers.items
export const getTransactionSecurities = (state: RootState) => state.transaction.securities

export const getTransaction = (state: RootState, id: number) =>
  getTransactions(state).find((transaction) => transaction.id === id) ?? null

/** The last id for which that analytics event was sent. */
export const getEventId = (state: RootState, event: string) => state.transaction.events[event]

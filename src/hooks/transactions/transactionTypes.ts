/** The tabs of the transactions, and their places in the list below. */
export enum TransactionTypes {
  Transactions,
  ETFTransfers,
}

export const transactionTypeLabels = ['Transactions', 'ETF transfers']

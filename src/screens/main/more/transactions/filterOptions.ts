/**
 * Holds the choices of the type and period sheets. Their values go into the query unchanged, and
 * `toFiltersState` drops a given type or period that isn't listed here.
 */
export const transactionTypeOptions = [
  { title: 'Top ups', value: 'topup' },
  { title: 'Withdrawals', value: 'withdrawals' },
  { title: 'Purchases', value: 'purchases' },
  { title: 'Sales', value: 'sales' },
  { title: 'Portfolio income & dividends', value: 'income' },
  { title: 'Fees & corrections', value: 'fee' },
  { title: 'Portfolio transfers', value: 'transfers' },
]

/** By the keys of `transformDate`. */
export const periodOptions = [
  { title: 'Last month', value: 'month' },
  { title: 'Last year', value: 'year' },
  { title: 'Current tax year', value: 'currentTaxYear' },
  { title: 'Previous tax year', value: 'prevTaxYear' },
]

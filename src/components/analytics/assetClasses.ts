/** In the order in which they are listed; `color` names one of the palette. */
export const investedClasses = [
  { type: 'STOCK', name: 'Equities', color: 'stock' },
  { type: 'BOND', name: 'Bonds', color: 'bond' },
  { type: 'ALTERNATIVE', name: 'Alternatives', color: 'alternative' },
] as const

export const assetClasses = [...investedClasses, { type: 'CASH', name: 'Cash', color: 'cash' }] as const

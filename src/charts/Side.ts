/** Where a card stands beside its point: towards the middle of the chart. */
export type Side = 'left' | 'right'

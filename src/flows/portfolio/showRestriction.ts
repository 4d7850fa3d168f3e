import type { Journey } from '../engine'
import { open } from '../engine'

/** Why the order can't go ahead. */
export const showRestriction = ({ parameters: { restrictionType = 'PORTFOLIO' } }: Journey) =>
  open('RestrictionScreen', { type: restrictionType })

import type { Journey } from '../engine/createFlow'
import { open } from '../engine/steps'

/** Why the order can't go ahead. */
export const showRestriction = ({ parameters: { restrictionType = 'PORTFOLIO' } }: Journey) =>
  open('RestrictionScreen', { type: restrictionType })

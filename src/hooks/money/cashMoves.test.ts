/*
 * Checks which wrappers are offered for a cash move, by direction and by whether the pension
 * feature is on.
 */
import type { Wrapper } from '@/api'
import { FeatureActions, PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import { getMoveCandidates } from './cashMoves'

/**
 * Ids 0, 1 and 2 are open; the closed GIA would show up as a second "GIA" in the expected lists if
 * it were offered.
 */
const others = [
  ...(['GIA', 'ISA', 'SIPP'] as const).map((regulatory_type, id) => aPortfolio({ id, regulatory_type })),
  aPortfolio({ id: 8, regulatory_type: 'GIA', state: 'CLOSED' }),
]

test.each<[Wrapper, 'move_in' | 'move_out', boolean, Wrapper[]]>([
  ['GIA', 'move_in', true, ['GIA']],
  ['GIA', 'move_out', false, ['GIA', 'ISA']],
  ['GIA', 'move_out', true, ['GIA', 'ISA', 'SIPP']],
  ['ISA', 'move_in', true, ['GIA', 'ISA']],
  ['ISA', 'move_out', true, ['ISA']],
  ['SIPP', 'move_in', false, ['SIPP']],
  ['SIPP', 'move_in', true, ['GIA', 'SIPP']],
  ['SIPP', 'move_out', true, ['SIPP']],
])('%s, %s, moves into pensions allowed %s: %j', (regulatory_type, action, isOn, wrappers) => {
  // It is in the store as well, so a single "GIA" in the first row also proves that a portfolio is
  // not offered to itself.
  const current = aPortfolio({ id: 9, regulatory_type })
  const state = stateAfter(
    PortfolioActions.setPortfolios({ portfolios: [current, ...others] }),
    FeatureActions.setFeatures({ features: { 'gia-to-sipp-transfers': isOn } }),
  )
  expect(getMoveCandidates(state, current, action).map((each) => each.regulatory_type)).toEqual(wrappers)
})

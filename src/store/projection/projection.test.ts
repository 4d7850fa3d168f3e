/*
 * Checks that the reducer and the selector agree on the key of a projection that has no portfolio
 * yet.
 */
import { stateAfter } from '../stateAfter'
import { getProjection } from './selectors'
import { ProjectionActions } from './slice'

test('a projection for a portfolio that does not exist yet is found without an id', () => {
  const projection = { data: { 5: [], 25: [], 75: [], 95: [], contributions: [] }, min_y: 0, max_y: 900 }
  const state = stateAfter(ProjectionActions.setProjection({ portfolioId: undefined, projection }))
  expect(getProjection(state)).toBe(projection)
  // Id 12 is looked up under "12", while the projection sits under "new".
  expect(getProjection(state, 12)).toBeNull()
})

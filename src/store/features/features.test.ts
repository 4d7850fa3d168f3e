import { stateAfter } from '../stateAfter'
import { getFeature } from './selectors'
import { FeatureActions } from './slice'

test('a flag is off unless the platform or a developer on this phone switched it on', () => {
  const fromPlatform = FeatureActions.setFeatures({ features: { onfido: true, promocode: false } })
  const fromDeveloper = FeatureActions.setLocalFeatures({ features: { promocode: true } })

  const state = stateAfter(fromPlatform, fromDeveloper)
  expect(getFeature(state, 'onfido')).toBe(true)
  expect(getFeature(state, 'promocode')).toBe(true)
  expect(getFeature(state, 'reports-v4')).toBe(false)
  expect(getFeature(stateAfter(fromPlatform), 'promocode')).toBe(false)
})

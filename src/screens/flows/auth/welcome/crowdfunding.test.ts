/*
 * Checks that the stage follows from the feature flags in the store, and that a later stage wins
 * while the flag of an earlier one is still on.
 */
import { FeatureActions, stateAfter } from '@/store'
import { CrowdfundingStage, getCrowdfundingStage } from './crowdfunding'

const [first, second, third] = [
  'crowdfunding-2023-stage-1-v2',
  'crowdfunding-2023-stage-2',
  'crowdfunding-2023-stage-3-v2',
]

test.each([
  [[], CrowdfundingStage.NONE],
  [[first], CrowdfundingStage.FIRST],
  [[second], CrowdfundingStage.SECOND],
  [[first, second], CrowdfundingStage.SECOND],
  [[first, third], CrowdfundingStage.THIRD],
])('with the flags %j the stage is %i', (flags, stage) => {
  // Two flags become an object with both names set to true.
  const features = Object.fromEntries(flags.map((flag) => [flag, true]))
  expect(getCrowdfundingStage(stateAfter(FeatureActions.setLocalFeatures({ features })))).toBe(stage)
})

/*
 * Turns three feature flags into one campaign stage and holds the texts and picture for it. A
 * caller first gets the stage from the state, then looks up its contents.
 */
import type { RootState } from '@/store'
import { getFeature } from '@/store'

export enum CrowdfundingStage {
  NONE,
  FIRST,
  SECOND,
  THIRD,
}

/** The latest stage that has begun. */
export const getCrowdfundingStage = (state: RootState) => {
  // Tested from the last stage to the first, so earlier flags may stay on: with the first and
  // third set, the answer is THIRD.
  if (getFeature(state, 'crowdfunding-2023-stage-3-v2')) return CrowdfundingStage.THIRD
  if (getFeature(state, 'crowdfunding-2023-stage-2')) return CrowdfundingStage.SECOND
  return getFeature(state, 'crowdfunding-2023-stage-1-v2') ? CrowdfundingStage.FIRST : CrowdfundingStage.NONE
}

/**
 * NONE is left out on purpose of the types: a caller has to rule it out before the lookup
 * compiles.
 */
export const crowdfundingContents = {
  [CrowdfundingStage.FIRST]: {
    title: 'We are crowdfunding!',
    badge: '',
    subtitle: 'Become a shareholder in Brimvale.',
    picture: 'screens.flows.auth.welcome.croudfunding',
  },
  [CrowdfundingStage.SECOND]: {
    title: 'Our crowdfund is',
    badge: 'live!',
    subtitle: 'Your chance to become an Brimvale shareholder.',
    picture: 'screens.flows.auth.welcome.croudcube',
  },
  [CrowdfundingStage.THIRD]: {
    title: 'Our crowdfund is complete!',
    badge: '',
    subtitle: 'Thanks for all your support.',
    picture: 'screens.flows.auth.welcome.croudfunding',
  },
} as const

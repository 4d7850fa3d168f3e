/*
 * Registers the AutoInvest screens as routes, with what a route needs or how it behaves set beside
 * its component.
 */
import type { RouteGroup } from '@/services'
import { AutoInvestAmountScreen } from './AutoInvestAmountScreen'
import { AutoInvestExplanationScreen } from './AutoInvestExplanationScreen'
import { AutoInvestOptionsScreen } from './AutoInvestOptionsScreen'
import { AutoInvestSuggestionScreen } from './AutoInvestSuggestionScreen'

/** Switching AutoInvest, and its cash buffer. */
export const AutoInvestGroup = {
  AutoInvestOptionsScreen: { getComponent: () => AutoInvestOptionsScreen, needs: ['portfolios'] },
  AutoInvestAmountScreen: { getComponent: () => AutoInvestAmountScreen, needs: ['portfolios'] },
  AutoInvestSuggestionScreen: {
    // A function, so the component is looked up when the route asks for it, not while this object
    // is being built.
    getComponent: () => AutoInvestSuggestionScreen,
    isOneWay: true,
  },
  AutoInvestExplanationScreen: { getComponent: () => AutoInvestExplanationScreen },
} satisfies RouteGroup<'Tunnels'>

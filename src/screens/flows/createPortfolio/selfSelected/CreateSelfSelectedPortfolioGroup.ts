/*
 * Registers the screens of the self-selected portfolio flow on the 'Tunnels' route, pairing each
 * one's component with the names of the data it needs.
 */
import type { RouteGroup } from '@/services'
import { SelfSelectedScreen } from './catalogue/SelfSelectedScreen'
import { MarketplaceCreatingScreen } from './MarketplaceCreatingScreen'
import { PresetAnalyticsScreen } from './PresetAnalyticsScreen'
import { SelfSelectedPresetScreen } from './preset/SelfSelectedPresetScreen'
import { SelfSelectedTermsScreen } from './terms/SelfSelectedTermsScreen'

/** Choosing a Morrowfold portfolio, and opening it. */
export const CreateSelfSelectedPortfolioGroup = {
  SelfSelectedPresetScreen: { getComponent: () => SelfSelectedPresetScreen, needs: ['features', 'presets'] },
  PresetAnalyticsScreen: {
    // The header is set in the route because this screen, unlike its neighbours with a Cancel
    // button, draws none of its own.
    getComponent: () => PresetAnalyticsScreen,
    header: { hasBackButton: true },
    needs: ['presets'],
  },
  MarketplaceCreatingScreen: {
    // The back gesture is turned off so that the client cannot swipe the screen away while the
    // portfolio is being made.
    getComponent: () => MarketplaceCreatingScreen,
    options: { gestureEnabled: false },
    needs: ['bankAccounts', 'client', 'portfolios'],
  },
  SelfSelectedTermsScreen: {
    getComponent: () => SelfSelectedTermsScreen,
    needs: ['bankAccounts', 'client', 'presets'],
  },
  SelfSelectedScreen: { getComponent: () => SelfSelectedScreen, needs: ['presets'] },
} satisfies RouteGroup<'Tunnels'>

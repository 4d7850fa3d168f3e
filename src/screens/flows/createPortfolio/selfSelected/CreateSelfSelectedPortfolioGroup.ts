import type { RouteGroup } from '@/services'
import { SelfSelectedScreen } from './catalogue/SelfSelectedScreen'
import { MarketplaceCreatingScreen } from './MarketplaceCreatingScreen'
import { PresetAnalyticsScreen } from './PresetAnalyticsScreen'
import { SelfSelectedPresetScreen } from './preset/SelfSelectedPresetScreen'
import { SelfSelectedTermsScreen } from './terms/SelfSelectedTermsScreen'

/** Choosing a Morrowfold portfolio, and opening it. */
export const CreateSelfSelectedPortfolioGroup = {
  SelfSelectedPresetScreen: { getComponent: () => SelfSelectedPresetScreen },
  PresetAnalyticsScreen: { getComponent: () => PresetAnalyticsScreen, header: { hasBackButton: true } },
  MarketplaceCreatingScreen: {
    getComponent: () => MarketplaceCreatingScreen,
    options: { gestureEnabled: false },
  },
  SelfSelectedTermsScreen: { getComponent: () => SelfSelectedTermsScreen },
  SelfSelectedScreen: { getComponent: () => SelfSelectedScreen },
} satisfies RouteGroup<'Tunnels'>

/*
 * Adds the screens for choosing a ready-made portfolio, which pass the chosen `presetId` along
 * from one to the next.
 */
import type { Wrapper } from '@/api'
import type { HoldingFilterValues } from '@/hooks'
import type { AnalyticsPresetTabs } from '../AnalyticsPresetTabs'

declare module '../routes' {
  interface TunnelsRoutes {
    SelfSelectedScreen: undefined
    SelfSelectedPresetScreen: { presetId: number }
    PresetAnalyticsScreen: {
      presetId: number
      /**
       * The numbers of this enum differ from those of `AnalyticsSummaryTabs`: Holdings is 0 here
       * and 2 there, so the two can't be swapped.
       */
      initialTab?: AnalyticsPresetTabs
      filterValues?: HoldingFilterValues
    }
    SelfSelectedTermsScreen: { presetId: number }
    MarketplaceCreatingScreen: { presetId: number; regulatoryType?: Wrapper }
  }

  interface FlowEvents {
    SelfSelectedScreen: 'next' | 'cancel'
    SelfSelectedPresetScreen: 'next' | 'cancel'
    /** "next" is reported by the sheet that takes the amount, on behalf of this screen. */
    SelfSelectedTermsScreen: 'next' | 'cancel'
    MarketplaceCreatingScreen: 'next' | 'cancel'
  }
}

import type { RouteGroup } from '@/services'
import { SecurityCollectionETFRangeScreen } from './SecurityCollectionETFRangeScreen'

/** What opens over the ETF tab. */
export const MarketplaceGroup = {
  SecurityCollectionETFRangeScreen: {
    getComponent: () => SecurityCollectionETFRangeScreen,
    needs: ['collections', 'securities'],
  },
} satisfies RouteGroup<'Entities'>

import type { Wrapper } from '@/api'
import type { RootState } from '@/store'
import { createAppSelector, getSortedPortfolioList, getVisiblePortfolios } from '@/store'

/** All that the dashboard shows of a tax wrapper, in its order. */
export const getSectionPortfolios = createAppSelector(
  [getVisiblePortfolios, (_state: RootState, type: Wrapper) => type],
  (visible, type) =>
    getSortedPortfolioList(visible.filter(({ regulatory_type }) => regulatory_type === type)),
)

import type { Wrapper } from '@/api'
import { useAppSelector } from '@/hooks'
import { getSortedPortfolioList, getVisiblePortfolios } from '@/store'

/** All that the dashboard shows of a tax wrapper, in its order. */
export const useSectionPortfolios = (type: Wrapper) => {
  const visible = useAppSelector(getVisiblePortfolios)
  return getSortedPortfolioList(visible.filter(({ regulatory_type }) => regulatory_type === type))
}

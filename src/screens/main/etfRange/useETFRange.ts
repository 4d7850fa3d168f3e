import { useAppDispatch } from '@/hooks'
import { navigate, push } from '@/services'
import { NavigationActions, PortfolioActions } from '@/store'
import type { SecurityPress } from './search/useSecuritiesSearch'

/** Where the tab and its collections lead. */
export const useETFRange = () => {
  const dispatch = useAppDispatch()

  /** `collectionId` is given when the ETF was pressed on that collection's page. */
  const handlePressSecurity = ({ securityId, searchState }: SecurityPress, collectionId?: number) => {
    const flowName = 'portfolio-edit-diy-etf-range'
    const parameters = { collectionId: collectionId ?? null, securityId, ...searchState }
    // Cleared first, because the journey opens the ETF's page at once.
    dispatch(PortfolioActions.clearDraftPortfolio())
    dispatch(
      NavigationActions.setFlow(
        collectionId === undefined
          ? { flowName, parameters }
          : { flowName, parameters, screen: 'SecurityCollectionETFRangeScreen' },
      ),
    )
  }
  return {
    handlePressSecurity,
    handlePressCollection: (collectionId: number) =>
      push('Entities', 'SecurityCollectionETFRangeScreen', { collectionId }),
    handlePressFullRange: () => navigate('Main', 'ETFRangeScreen'),
  }
}

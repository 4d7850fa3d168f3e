/*
 * Joins the store's data, the search and the navigation into what a collection's page needs. The
 * collection's ETFs, or their preview, become the default list of the search, and the search state
 * goes along with a pressed ETF. Leaving by a way back clears the collection from the journey's
 * parameters.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useAppDispatch, useFeatureToggle } from '@/hooks'
import { goBack } from '@/services'
import { NavigationActions } from '@/store'
import type { SearchState } from '../search/useSecuritiesSearch'
import { useSecurityPress } from '../search/useSecurityPress'
import { useCollection } from './useCollection'
import { useCollectionSearch } from './useCollectionSearch'
import { useSecurityCollectionAnalyticsEvents } from './useSecurityCollectionAnalyticsEvents'

export interface CollectionScreenOptions {
  collectionId: number
  /** With the page's search as it stands. */
  onSecurityPress: (securityId: number, searchState: SearchState) => void
}

export const useSecurityCollectionScreen = ({ collectionId, onSecurityPress }: CollectionScreenOptions) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const showsPartners = useFeatureToggle('second-level-featured-partners')
  const { event } = useSecurityCollectionAnalyticsEvents({ collectionId })
  const { collection, recommended, collectionSecurities, hasPreview, collectionPreviewSecurities } =
    useCollection({ collectionId })
  // The initial value counts on the first render only. Afterwards just the "show all" press
  // changes it, and nothing here turns the preview on again.
  const [isPreview, setIsPreview] = useState(hasPreview)
  const search = useCollectionSearch({
    collectionId,
    defaultSecurities: isPreview ? collectionPreviewSecurities : collectionSecurities,
  })
  const { searchQuery, filtersState, isEmptySearchQuery, isAnswered } = search

  const handleSecurityPress = useSecurityPress((securityId) =>
    onSecurityPress(securityId, { searchQuery, searchFilters: filtersState }),
  )
  const handleShowAllButtonPress = () => setIsPreview(false)

  // Going back, also by the phone's own ways, forgets the collection: the journey's next step would lead here again.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // A removal through another action, such as a reset of the navigation, keeps the id in the
        // parameters.
        if (action.type !== 'GO_BACK' && action.type !== 'POP') return
        dispatch(NavigationActions.setFlowParameters({ parameters: { collectionId: undefined } }))
      }),
    [navigation],
  )
  // The count is of the whole collection, whatever the preview or the search lists. A collection
  // without visible ETFs is known at once, without waiting for an answer.
  return {
    collection,
    partners: showsPartners && recommended.length > 0 ? recommended : undefined,
    count: collectionSecurities.length,
    search,
    isKnown: isAnswered || collectionSecurities.length === 0,
    event,
    isShowAllButtonVisible: isPreview && isEmptySearchQuery,
    handleShowAllButtonPress,
    handleSecurityPress,
    handleBack: goBack,
  }
}

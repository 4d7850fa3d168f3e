import { useAppSelector } from '@/hooks'
import { getDataLoadedStatus } from '@/store'
import { Layout } from '@/ui'
import { emptySearch } from './search/useSecuritiesSearch'
import { SecurityUniverseScreenContent } from './universe/SecurityUniverseScreenContent'
import { useETFRange } from './useETFRange'

/** The tab on which a client browses and searches all ETFs. */
export const ETFRangeScreen = () => {
  const isDataLoaded = useAppSelector(getDataLoadedStatus)
  const { handlePressSecurity, handlePressCollection } = useETFRange()
  if (!isDataLoaded) return <Layout />
  return (
    <SecurityUniverseScreenContent
      initialSearchState={emptySearch}
      onSecurityPress={handlePressSecurity}
      onCollectionPress={handlePressCollection}
    />
  )
}

import {
  fetchAppVersionsIO,
  fetchBonusesIO,
  fetchCollectionStoriesIO,
  fetchCollectionsIO,
  fetchOptionsIO,
  fetchPortfolioCollectionStoriesIO,
  fetchYieldsIO,
} from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

const loaders = [
  fetchAppVersionsIO,
  fetchOptionsIO,
  fetchCollectionsIO,
  fetchYieldsIO,
  fetchCollectionStoriesIO,
  fetchPortfolioCollectionStoriesIO,
  fetchBonusesIO,
]

/** What the app shows to everybody, signed in or not. */
export const useGeneralData = () => {
  const dispatch = useAppDispatch()
  const loadGeneralData = () => {
    for (const load of loaders) load()(dispatch)
  }
  return { loadGeneralData }
}

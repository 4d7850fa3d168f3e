/*
 * Dispatches a fixed list of loads that need no client, without waiting for their answers.
 */
import type { Loader } from '@/store'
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

/**
 * These belong to no batch, so the app counts as loaded whether or not they have ended. A loader
 * added here must work without an argument.
 */
const loaders: Loader<void, unknown>[] = [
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
    for (const load of loaders) dispatch(load())
  }
  return { loadGeneralData }
}

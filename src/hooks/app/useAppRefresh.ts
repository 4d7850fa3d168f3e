import { useEffect, useRef } from 'react'
import { defaultErrorMessage } from '@/api'
import { NotificationService, SecurityService } from '@/services'
import type { RootState } from '@/store'
import {
  fetchFeaturesIO,
  getClient,
  getDataLoadedStatus,
  getLastFetchedAt,
  getLastRefreshTime,
  getOwner,
  getPortfolios,
  getStoryGroups,
  isBatchRunning,
  isFullyAuthorized,
  learn,
  NetworkActions,
} from '@/store'
import { logoutFor } from '../auth/askToLogOut'
import { useClient } from '../client/useClient'
import { getClientIdentity } from '../client/useInitializeClient'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { useStory } from '../stories/useStory'
import { useClientData } from './useClientData'
import { useGeneralData } from './useGeneralData'
import { useOnChange } from './useOnChange'
import { usePortfolioData } from './usePortfolioData'

/** Sorted: the platform may list the same portfolios in another order. */
const getPortfolioIds = (state: RootState) =>
  getPortfolios(state)
    .map(({ id }) => id)
    .sort()
    .join()

/**
 * What decides which stories the dashboard shows; empty until it is known. A client who has only signed up has no
 * owner yet.
 */
const getStoryReader = (state: RootState) => {
  const [client, owner] = [getClient(state), getOwner(state)]
  if (!client.id || !(owner || getDataLoadedStatus(state))) return ''
  return [client.id, client.state, owner?.id, ...getStoryGroups(state)].join()
}

const hasEnded = (state: RootState, key: string) =>
  getLastFetchedAt(state, key) !== undefined && !isBatchRunning(state, key)

/** Whether the first full load has ended. A client without a portfolio has no portfolio data to wait for. */
const isEverythingLoaded = (state: RootState) =>
  hasEnded(state, 'all-contact-data') && (!getPortfolioIds(state) || hasEnded(state, 'all-portfolios-data'))

/**
 * Signs out a client whose token the phone couldn't store: nothing of theirs would load, and the loading screen would
 * stay.
 */
const endLostSession = () => {
  NotificationService.showError(defaultErrorMessage)
  logoutFor('Authorized state without SecureStore')
}

/**
 * Loads all data again whenever the store notes a new refresh time. Use it once, in a component that draws nothing
 * else, since each answer redraws it.
 */
export const useAppRefresh = () => {
  const store = useAppStore()
  const flags = useRef<Promise<unknown>>(Promise.resolve())
  const { loadGeneralData } = useGeneralData()
  const { loadClientData } = useClientData()
  const { loadPortfolioData } = usePortfolioData()
  const { initializeClient } = useClient()
  const { fetchClientDashboardStories } = useStory()

  const refreshTime = useAppSelector(getLastRefreshTime)
  const portfolioIds = useAppSelector(getPortfolioIds)
  const storyReader = useAppSelector(getStoryReader)
  const clientIdentity = useAppSelector(getClientIdentity)
  // The value isn't used here: a change of it redraws the component, so that the last effect runs again.
  useAppSelector(isEverythingLoaded)

  const isSignedIn = () => SecurityService.hasAccessToken() && isFullyAuthorized(store.getState())

  useOnChange(refreshTime, () => {
    if (isFullyAuthorized(store.getState()) && !SecurityService.hasAccessToken()) endLostSession()
    // Asked for twice if need be: other loads wait for the flags, and would be left out after a short interruption.
    flags.current = store.dispatch(fetchFeaturesIO()).then(() => store.dispatch(learn(['features'])))
    if (isSignedIn()) loadClientData(flags.current)
    loadGeneralData()
  })

  // The client's record may also come late, by a retry.
  useOnChange(`${refreshTime} ${clientIdentity}`, () => {
    if (isSignedIn()) initializeClient()
  })

  useOnChange(`${refreshTime} ${storyReader}`, () => {
    if (getStoryReader(store.getState())) fetchClientDashboardStories()
  })

  useOnChange(`${refreshTime} ${portfolioIds}`, () => {
    if (isSignedIn() && portfolioIds) loadPortfolioData(flags.current)
  })

  useEffect(() => {
    // Read now and not while drawing, since an effect above may just have begun another load.
    const state = store.getState()
    if (!getDataLoadedStatus(state) && isEverythingLoaded(state))
      store.dispatch(NetworkActions.setDataLoaded(true))
  })
}

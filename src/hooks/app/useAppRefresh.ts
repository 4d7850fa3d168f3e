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
  isFullyAuthorized,
  learn,
  NetworkActions,
} from '@/store'
import { logoutFor } from '../auth/askToLogOut'
import { useClient } from '../client/useClient'
import { getClientIdentity } from '../client/useInitializeClient'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { getStoryGroups } from '../stories/storyGroups'
import { useStory } from '../stories/useStory'
import { useClientData } from './useClientData'
import { useGeneralData } from './useGeneralData'
import { useOnChange } from './useOnChange'
import { usePortfolioData } from './usePortfolioData'

const getPortfolioIds = (state: RootState) =>
  getPortfolios(state)
    .map(({ id }) => id)
    .join()

/** What the dashboard stories are chosen by; empty until that is known. Who has only signed up has no owner yet. */
const getStoryReader = (state: RootState) => {
  const [client, owner] = [getClient(state), getOwner(state)]
  if (!client.id || !(owner || getDataLoadedStatus(state))) return ''
  return [client.id, client.state, owner?.id, ...getStoryGroups(state)].join()
}

/** A client without a portfolio has no data of portfolios to wait for. */
const isEverythingLoaded = (state: RootState) =>
  Boolean(
    getLastFetchedAt(state, 'all-contact-data') &&
      (!getPortfolioIds(state) || getLastFetchedAt(state, 'all-portfolios-data')),
  )

/** The phone couldn't store the token: nothing of the client would load, and the loading cover would stay. */
const endLostSession = () => {
  NotificationService.showError(defaultErrorMessage)
  logoutFor('Authorized state without SecureStore')
}

/**
 * Loads all data anew whenever the store stamps a new refresh time. Drawn once, in a component of its own:
 * each answer draws it again.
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
  // Not read here: a change draws anew, and the last effect looks again.
  useAppSelector(isEverythingLoaded)

  const isSignedIn = () => SecurityService.hasAccessToken() && isFullyAuthorized(store.getState())

  useOnChange(refreshTime, () => {
    if (isFullyAuthorized(store.getState()) && !SecurityService.hasAccessToken()) endLostSession()
    // Others wait for them: one hiccup mustn't leave out what they switch on.
    flags.current = store.dispatch(fetchFeaturesIO()).then(() => store.dispatch(learn(['features'])))
    if (isSignedIn()) loadClientData(flags.current)
    loadGeneralData()
  })

  // Also a record that comes late, by a later try.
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
    // Looked at now: the reaction above may just have begun another batch.
    const state = store.getState()
    if (!getDataLoadedStatus(state) && isEverythingLoaded(state))
      store.dispatch(NetworkActions.setDataLoaded(true))
  })
}

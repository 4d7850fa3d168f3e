/*
 * Gathers what the transfer centre shows from the store and from `useOfferedProviders`, and adds
 * the actions for opening a link and moving on. On focus it asks for the articles; they come back
 * through the store selector, not from the dispatch.
 */
import { browser } from '@/device'
import { useAppDispatch, useAppSelector, useFlowReport, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import {
  fetchSIPPTransfersArticlesIO,
  getActiveSIPPTransfers,
  getSIPPProviders,
  getSIPPTransfersArticles,
} from '@/store'
import { useOfferedProviders } from '../providers/useOfferedProviders'

export const useTransferCentreScreen = () => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('TransferCentreScreen')
  const { filteredProviders, hideProvidersBlock } = useOfferedProviders()

  useOnFocus(() => {
    AnalyticService.trackEvent('transfer_centre_opened')
    dispatch(fetchSIPPTransfersArticlesIO())
  })

  return {
    articles: useAppSelector(getSIPPTransfersArticles),
    providers: useAppSelector(getSIPPProviders),
    activeSIPPTransfers: useAppSelector(getActiveSIPPTransfers),
    filteredProviders,
    hideProvidersBlock,
    handleOpenUrl: (url: string) => browser.open(url),
    // Only reports the step; where it leads is not decided here.
    handleContinue: () => report('next'),
  }
}

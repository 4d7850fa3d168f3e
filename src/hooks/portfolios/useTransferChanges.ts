import type { ISATransferForm, ISATransferResult, SIPPTransferForm } from '@/api'
import { PortfolioApi } from '@/api'
import { session } from '@/services'
import {
  ClientActions,
  getActiveSIPPTransfers,
  getClient,
  getClientPanels,
  getFeature,
  getPortfolio,
  getPortfolioISATransfersProgress,
  getPortfolios,
  isDIY,
  isISA,
  isKnown,
  isVisible,
  PanelActions,
  PortfolioActions,
} from '@/store'
import { useClientIO } from '../client/useClientIO'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioIO } from './usePortfolioIO'
import { usePortfolioPropertiesIO } from './usePortfolioPropertiesIO'

/** The ids that existed before the request: those of all portfolios, and of the transfers into the chosen ISA. */
interface KnownISAs {
  portfolios: number[]
  transfers: number[]
}

export interface MadeISATransfer extends ISATransferResult {
  /** The transfer was found afterwards, so whether there is a form to sign isn't known. */
  isAnswerLost?: boolean
}

const silently = { showError: false }

const getIds = (records: readonly { id: number }[]) => records.map(({ id }) => id)

/**
 * How to find out whether a request for a transfer has arrived when its answer was lost. The platform would accept
 * the same one twice.
 */
export const useTransferChanges = () => {
  const { dispatch, getState } = useAppStore()
  const { runIO } = useIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchActiveSIPPTransfersIO, fetchPortfolioISATransferProgressIO } = usePortfolioPropertiesIO()
  const { fetchClientIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()

  /** Loads the transfers also when the progress bar is switched off, so it doesn't store them. */
  const loadISATransfers = (portfolioId: number) =>
    runIO(() => PortfolioApi.fetchPortfolioISATransferProgress(portfolioId), silently)

  const getKnownISAs = async (destination: number | null): Promise<KnownISAs> => {
    const state = getState()
    const portfolios = getIds(getPortfolios(state))
    if (destination === null) return { portfolios, transfers: [] }
    // Transfers that aren't in the store are loaded first: an old one from the same account would be taken for the
    // new one.
    const isStored =
      getFeature(state, 'altus-progress-bar') &&
      isVisible(getPortfolio(state, destination)) &&
      isKnown(state, ['isaTransfers'], { portfolioId: destination })
    const loaded = isStored ? undefined : await loadISATransfers(destination)
    return {
      portfolios,
      transfers: getIds(loaded?.result ?? getPortfolioISATransfersProgress(state, destination)),
    }
  }

  /**
   * Removes the offer of this transfer from the store. If this were left to the reloads and they failed, the
   * dashboard would offer the same form again.
   */
  const withdrawOffer = ({ isa_account }: ISATransferForm) => {
    const prefill = getClient(getState()).isa_transfer_prefilled_data ?? {}
    if (!('isa_account' in prefill) || prefill.isa_account?.trim() !== isa_account) return
    dispatch(ClientActions.removeISATransferPrefill())
    for (const { type, code } of getClientPanels(getState()))
      if (type === 'ISA_TRANSFER_PANEL') dispatch(PanelActions.removePanel({ code }))
  }

  const isaTransfer: Change<ISATransferForm, MadeISATransfer, KnownISAs> = {
    kind: 'isa-transfer',
    look: async ({ asked, before }) => {
      const portfolios = await fetchPortfoliosIO(silently)
      if (portfolios.error) return { error: portfolios.error }
      const destinations = portfolios.result.filter(
        (each) =>
          each.id === asked.portfolio_id ||
          (isDIY(each) && isISA(each) && !before?.portfolios.includes(each.id)),
      )
      for (const { id } of destinations) {
        const { result, error } = await loadISATransfers(id)
        if (error) return { error }
        const isThere = result.some(
          (each) => each.account_number === asked.isa_account && !before?.transfers.includes(each.id),
        )
        const { isa_provider_id } = asked
        if (isThere)
          return { result: { portfolio_id: id, isa_provider_id, jotform_link: null, isAnswerLost: true } }
      }
      return { result: undefined }
    },
    onMade: async (asked, { portfolio_id }) => {
      withdrawOffer(asked)
      fetchPortfolioISATransferProgressIO({ portfolioId: portfolio_id })
      await Promise.all([fetchPanelsIO({ scope: 'CLIENT' }), fetchClientIO()])
      // They may be older than the transfer, and bring the offer back.
      withdrawOffer(asked)
    },
  }

  const getKnownPensions = () => getIds(getActiveSIPPTransfers(getState()))

  const pensionTransfer: Change<SIPPTransferForm, true, number[]> = {
    kind: 'pension-transfer',
    look: async ({ asked, before }) => {
      const { result, error } = await fetchActiveSIPPTransfersIO(silently)
      if (error) return { error }
      const isThere = result.some(
        ({ id, provider, plan_number }) =>
          provider === asked.provider && plan_number === asked.plan_number && !before?.includes(id),
      )
      return { result: isThere || undefined }
    },
    onMade: async ({ provider, plan_number }) => {
      const isSignedOut = session.watch()
      const transfer = getActiveSIPPTransfers(getState()).find(
        (each) => each.provider === provider && each.plan_number === plan_number,
      )
      await fetchActiveSIPPTransfersIO()
      // The list may be older than the transfer. If the store forgot it, the form would send the same again.
      if (transfer && !isSignedOut()) dispatch(PortfolioActions.addActiveSIPPTransfer({ transfer }))
    },
  }

  return { isaTransfer, pensionTransfer, getKnownISAs, getKnownPensions }
}

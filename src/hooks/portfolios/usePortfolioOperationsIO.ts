import type { ISATransferForm, SharingChanges, SIPPTransferForm } from '@/api'
import { isRefusal, PortfolioApi } from '@/api'
import { fetchPortfolioIO, PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'

interface OfPortfolio {
  portfolioId: number
}

/** Transfers from other providers, and the sharing of a portfolio's outline. */
export const usePortfolioOperationsIO = () => {
  const { isIO, runIO } = useIO(messageError)
  const dispatch = useAppDispatch()

  const reloading = (portfolioId: number) => ({
    thenReload: () => dispatch(fetchPortfolioIO({ portfolioId })),
  })

  const closeISAPanelIO = ({ portfolioId }: OfPortfolio) =>
    runIO(() => PortfolioApi.closeISAPanel(portfolioId), reloading(portfolioId))

  const sendTransferISAFormIO = (form: ISATransferForm) => runIO(() => PortfolioApi.sendTransferISAForm(form))

  const sendTransferSIPPFormIO = (form: SIPPTransferForm) =>
    runIO(() => PortfolioApi.sendTransferSIPPForm(form))

  const changeISAActiveStatusIO = ({
    portfolioId,
    is_isa_transfer,
  }: OfPortfolio & { is_isa_transfer: boolean }) =>
    runIO(() => PortfolioApi.update(portfolioId, { is_isa_transfer }), reloading(portfolioId))

  const changePortfolioSharingIO = ({ portfolioId, ...fields }: OfPortfolio & SharingChanges) => {
    const call = () => PortfolioApi.changePortfolioSharing(portfolioId, fields)
    const { thenReload } = reloading(portfolioId)
    if (!('is_enabled' in fields)) return runIO(call, { thenReload })

    return runIO(call, {
      pick: () => true,
      // Only the portfolio's record names a new link.
      store: () => PortfolioActions.switchSharing({ portfolioId, to: fields.is_enabled ? 'unknown' : 'off' }),
      thenReload,
      lookAgain: async (response) => {
        if (isRefusal(response)) return undefined
        dispatch(PortfolioActions.switchSharing({ portfolioId, to: 'unknown' }))
        const { result: portfolio } = await thenReload()
        return portfolio && Boolean(portfolio.share_url) === fields.is_enabled ? true : undefined
      },
    })
  }

  return {
    isIO,
    closeISAPanelIO,
    sendTransferISAFormIO,
    sendTransferSIPPFormIO,
    changeISAActiveStatusIO,
    changePortfolioSharingIO,
  }
}

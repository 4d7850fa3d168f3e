import type { ISATransferForm, SharingChanges, SIPPTransferForm } from '@/api'
import { PortfolioApi } from '@/api'
import { fetchPortfolioIO } from '@/store'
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

  const changePortfolioSharingIO = ({ portfolioId, ...fields }: OfPortfolio & SharingChanges) =>
    runIO(() => PortfolioApi.changePortfolioSharing(portfolioId, fields), reloading(portfolioId))

  return {
    isIO,
    closeISAPanelIO,
    sendTransferISAFormIO,
    sendTransferSIPPFormIO,
    changeISAActiveStatusIO,
    changePortfolioSharingIO,
  }
}

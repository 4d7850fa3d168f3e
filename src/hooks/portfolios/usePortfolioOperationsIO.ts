import type { IOResult, ISATransferForm, SharingChanges, SIPPTransferForm } from '@/api'
import { forgotten, PortfolioApi } from '@/api'
import { session } from '@/services'
import type { OfPortfolio } from '@/store'
import { fetchPortfolioIO, PortfolioActions } from '@/store'
import { holdsFields } from '../io/holdsFields'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import type { MadeISATransfer } from './useTransferChanges'
import { useTransferChanges } from './useTransferChanges'

/** Transfers from other providers, and the sharing of a portfolio's outline. */
export const usePortfolioOperationsIO = () => {
  const { isIO, runIO, runOnceIO } = useIO(messageError)
  const { isaTransfer, pensionTransfer, getKnownISAs, getKnownPensions } = useTransferChanges()
  const dispatch = useAppDispatch()

  const reloading = (portfolioId: number) => ({
    thenReload: () => dispatch(fetchPortfolioIO({ portfolioId })),
  })

  const closeISAPanelIO = ({ portfolioId, showError }: OfPortfolio & Load) =>
    runIO(() => PortfolioApi.closeISAPanel(portfolioId), {
      ...reloading(portfolioId),
      store: () => PortfolioActions.closeISAPanel({ portfolioId }),
      showError,
    })

  const sendTransferISAFormIO = async (form: ISATransferForm): Promise<IOResult<MadeISATransfer>> => {
    const isSignedOut = session.watch()
    const before = await getKnownISAs(form.portfolio_id)
    if (isSignedOut()) return { error: forgotten }
    return runOnceIO(() => PortfolioApi.sendTransferISAForm(form), {
      ...isaTransfer,
      asked: form,
      before,
      earlier: 'counts',
      // The platform may name the portfolio by a text.
      pick: (transfer) => ({ ...transfer, portfolio_id: Number(transfer.portfolio_id) }),
      store: (transfer) => (transfer.jotform_link ? PortfolioActions.setISATransferToSign({ transfer }) : []),
    })
  }

  const sendTransferSIPPFormIO = (form: SIPPTransferForm) =>
    runOnceIO(() => PortfolioApi.sendTransferSIPPForm(form), {
      ...pensionTransfer,
      asked: form,
      before: getKnownPensions(),
      earlier: 'counts',
      pick: () => true as const,
      // Stored at once: the form refuses the same transfer only if the store knows it, and the reload may fail or be
      // late. What the answer doesn't tell stands as it was sent, under an id that no other has.
      store: (_, made) => {
        const { provider, plan_number, amount } = form
        const sent = { id: -Date.now(), provider, plan_number, amount, created: new Date().toISOString() }
        return PortfolioActions.addActiveSIPPTransfer({ transfer: { ...sent, ...made } })
      },
    })

  const changeISAActiveStatusIO = ({
    portfolioId,
    is_isa_transfer,
  }: OfPortfolio & { is_isa_transfer: boolean }) =>
    runIO(() => PortfolioApi.update(portfolioId, { is_isa_transfer }), {
      // Not waited for, since the transfer form is to open as soon as the answer has come.
      thenReload: async () => {
        dispatch(fetchPortfolioIO({ portfolioId }))
      },
    })

  const changePortfolioSharingIO = async ({ portfolioId, ...fields }: OfPortfolio & SharingChanges) => {
    const call = () => PortfolioApi.changePortfolioSharing(portfolioId, fields)
    const { thenReload } = reloading(portfolioId)
    if (!('is_enabled' in fields))
      return runIO(call, {
        pick: () => true,
        thenReload,
        lookAgain: async () => {
          const { result: outline } = await runIO(() => PortfolioApi.getPortfolioSharingData(portfolioId), {
            showError: false,
          })
          return outline && holdsFields(outline, fields) ? true : undefined
        },
      })

    const change = await runIO(call, {
      pick: () => true,
      store: () => (fields.is_enabled ? [] : PortfolioActions.endSharing({ portfolioId })),
      lookAgain: async () => {
        const { result: portfolio } = await thenReload()
        return portfolio && Boolean(portfolio.share_url) === fields.is_enabled ? true : undefined
      },
    })
    // Only the portfolio's record names a new link: until it is there, the switch isn't on.
    if (change.result) await thenReload()
    return change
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

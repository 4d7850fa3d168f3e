import { PortfolioApi } from '@/api'
import { PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

/** The trades that the value charts mark. */
export const usePortfolioEventsIO = () => {
  const { isIO, runIO } = useIO(messageError)

  const fetchPortfolioEventsIO = (portfolioId: number, { showError }: Load = {}) =>
    runIO(() => PortfolioApi.getPortfolioEvents(portfolioId), {
      showError,
      store: (events) => PortfolioActions.setPortfolioEvents({ portfolioId, events }),
    })

  const fetchPortfolioSecurityEventsIO = (
    portfolioId: number,
    securityId: number,
    { showError }: Load = {},
  ) =>
    runIO(() => PortfolioApi.getPortfolioSecurityEvents(portfolioId, securityId), {
      showError,
      store: (events) => PortfolioActions.setPortfolioSecurityEvents({ portfolioId, securityId, events }),
    })

  return { isIO, fetchPortfolioEventsIO, fetchPortfolioSecurityEventsIO }
}

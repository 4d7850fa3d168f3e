import { PortfolioApi } from '@/api'
import { PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

/** The trades that the value charts mark. */
export const usePortfolioEventsIO = () => {
  const { isIO, runIO } = useIO(messageError)

  const fetchPortfolioEventsIO = (portfolioId: number, load?: Load) =>
    runIO(() => PortfolioApi.getPortfolioEvents(portfolioId), {
      ...load,
      store: (events) => PortfolioActions.setPortfolioEvents({ portfolioId, events }),
    })

  const fetchPortfolioSecurityEventsIO = (portfolioId: number, securityId: number, load?: Load) =>
    runIO(() => PortfolioApi.getPortfolioSecurityEvents(portfolioId, securityId), {
      ...load,
      store: (events) => PortfolioActions.setPortfolioSecurityEvents({ portfolioId, securityId, events }),
    })

  return { isIO, fetchPortfolioEventsIO, fetchPortfolioSecurityEventsIO }
}

import { PortfolioApi } from '@/api'
import { PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import { useIO } from '../io/useIO'

/** The trades that the value charts mark. */
export const usePortfolioEventsIO = () => {
  const { isIO, runIO } = useIO(messageError)

  const fetchPortfolioEventsIO = (portfolioId: number) =>
    runIO(() => PortfolioApi.getPortfolioEvents(portfolioId), {
      store: (events) => PortfolioActions.setPortfolioEvents({ portfolioId, events }),
    })

  const fetchPortfolioSecurityEventsIO = (portfolioId: number, securityId: number) =>
    runIO(() => PortfolioApi.getPortfolioSecurityEvents(portfolioId, securityId), {
      store: (events) => PortfolioActions.setPortfolioSecurityEvents({ portfolioId, securityId, events }),
    })

  return { isIO, fetchPortfolioEventsIO, fetchPortfolioSecurityEventsIO }
}

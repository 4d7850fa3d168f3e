import { PortfolioApi } from '@/api'
import { PortfolioActions } from '@/store'
import { messageError } from '../io/messageError'
import { useIO } from '../io/useIO'

export const usePortfolioMoneyIO = () => {
  const { isIO, runIO } = useIO(messageError)

  /** The savings plans that were set up with a portfolio. */
  const fetchQuickStartsIO = () =>
    runIO(PortfolioApi.fetchQuickStarts, {
      store: (quickstarts) => PortfolioActions.setQuickStarts({ quickstarts }),
    })

  return { isIO, fetchQuickStartsIO }
}

import { compare, isZero } from '@/services'
import type { DraftSecurity } from '@/store'
import {
  getDraftPortfolio,
  getPortfolio,
  getPortfolioSecurities,
  getPortfolioSecurityPendingOrders,
  isNew,
} from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'

/** How the weights being edited stand to those that are saved. */
export const usePortfolioDraftSecurity = (portfolioId: number) => {
  const { getState } = useAppStore()
  const isNewPortfolio = useAppSelector((state) => isNew(getPortfolio(state, portfolioId)))
  const draft = useAppSelector(getDraftPortfolio)
  const holdings = useAppSelector((state) => getPortfolioSecurities(state, portfolioId))

  const findHolding = (securityId: number) => holdings.find(({ security_id }) => security_id === securityId)

  const isSecurityDraftOnly = (securityId: number) => !findHolding(securityId)

  const isDraftPortfolioChanged = () =>
    (isNewPortfolio && draft.length > 0) ||
    draft.length !== holdings.length ||
    draft.some(({ security_id, draft_weight }) => {
      const holding = findHolding(security_id)
      return !holding || compare(holding.target_weight, draft_weight) !== 0
    })

  /** Whether an ETF can be removed: not while some of it is held or ordered. */
  const canDeleteSecurity = ({ security_id, current_weight }: DraftSecurity) =>
    isSecurityDraftOnly(security_id) ||
    (isZero(current_weight) &&
      getPortfolioSecurityPendingOrders(getState(), portfolioId, security_id).length === 0)

  return { isNewPortfolio, isSecurityDraftOnly, isDraftPortfolioChanged, canDeleteSecurity }
}

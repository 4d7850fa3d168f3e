import { useEffect } from 'react'
import { crash } from '@/device'
import { useAppSelector } from '@/hooks'
import { getDescribedPortfolioSecurities, getPortfolioSecurity, getSecurity } from '@/store'
import type { OrderSecurity } from './trading'

interface Order {
  portfolioId: number
  /** One ETF; absent for the whole portfolio. */
  securityId?: number
}

/** The ETFs that an order is for. */
export const useOrderSecurities = ({ portfolioId, securityId }: Order) => {
  const isAlone = securityId !== undefined
  const all = useAppSelector((state) => getDescribedPortfolioSecurities(state, portfolioId))
  const known = useAppSelector((state) => (isAlone ? getSecurity(state, securityId) : undefined))
  const holding = useAppSelector((state) =>
    isAlone ? getPortfolioSecurity(state, portfolioId, securityId) : null,
  )
  const security: OrderSecurity | undefined = known && { ...known, ...holding }
  const orderSecurities: OrderSecurity[] = isAlone ? (security ? [security] : []) : all

  const isEmpty = orderSecurities.length === 0
  useEffect(() => {
    if (!isEmpty) return
    crash.addBreadcrumb({
      category: 'orders',
      message: 'portfolio securities',
      data: { portfolioId, securityId },
    })
    crash.captureMessage(`No trading: empty ${isAlone ? 'security' : 'portfolio security'}`)
  }, [isEmpty, portfolioId, securityId, isAlone])

  return { security, orderSecurities }
}

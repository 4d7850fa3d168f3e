import type { Portfolio } from '@/api'
import { isZero } from '@/services'
import { isCash } from '@/store'
import { ReturnFigures } from '../../ReturnFigures'

/** What the portfolio has gained since its first day; nothing for cash, and as long as there is none. */
export const PortfolioReturn = ({ portfolio }: { portfolio: Portfolio }) => {
  const { return_money = '0', return_percent = '0' } = portfolio.stats?.max ?? {}
  if (isCash(portfolio) || (isZero(return_money) && isZero(return_percent))) return null
  return <ReturnFigures return_money={return_money} return_percent={return_percent} />
}

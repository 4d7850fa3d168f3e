import type { Portfolio } from '@/api'
import { formatPercent, isZero } from '@/services'
import { isCash } from '@/store'
import { Typography, useTheme } from '@/theme'
import { formatReturn, getReturnColor } from '../../returns'

/** What the portfolio has gained since its first day; nothing for cash, and as long as there is none. */
export const PortfolioReturn = ({ portfolio }: { portfolio: Portfolio }) => {
  const { theme } = useTheme()
  const { return_money: money = '0', return_percent: percent = '0' } = portfolio.stats?.max ?? {}
  if (isCash(portfolio) || (isZero(money) && isZero(percent))) return null
  return (
    <Typography size={14} lineHeight="small" align="right" style={{ color: getReturnColor(money, theme) }}>
      {`${formatReturn(money)} (${formatPercent(percent, { withPlus: true })})`}
    </Typography>
  )
}

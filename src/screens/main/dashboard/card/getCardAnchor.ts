import type { Portfolio } from '@/api'
import { isCash } from '@/store'

/** Cash stands once in each section and is found by it, all others by themselves. */
export const getCardAnchor = (portfolio: Portfolio) =>
  isCash(portfolio) ? `add-${portfolio.regulatory_type}-cash` : `portfolio-${portfolio.id}`

import type { Portfolio } from '@/api'
import { isCash } from '@/store'

/** The name by which the dashboard scrolls to a card. A section has one card for cash, named after the section. */
export const getCardAnchor = (portfolio: Portfolio) =>
  isCash(portfolio) ? `add-${portfolio.regulatory_type}-cash` : `portfolio-${portfolio.id}`

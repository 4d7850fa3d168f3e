/*
 * Maps the manage type of a portfolio to the component that draws its page, so the caller needs no
 * branches of its own.
 */
import type { ComponentType } from 'react'
import type { Portfolio } from '@/api'
import type { EntitiesRoutes } from '@/services'
import { CashPortfolioContent } from './cash/CashPortfolioContent'
import { DIYPortfolioContent } from './diy/DIYPortfolioContent'
import { ManagedPortfolioContent } from './managed/ManagedPortfolioContent'
import { SelfSelectedPortfolioContent } from './selfSelected/SelfSelectedPortfolioContent'

/**
 * Every content gets the route's parameters together with the portfolio, and may declare just the
 * props it uses, as the cash page does.
 */
type ContentProps = EntitiesRoutes['PortfolioScreen'] & { portfolio: Portfolio }

/** What the page shows for each kind of portfolio. */
export const contents: Record<Portfolio['manage_type'], ComponentType<ContentProps>> = {
  CASH: CashPortfolioContent,
  DIY: DIYPortfolioContent,
  MANAGED: ManagedPortfolioContent,
  SELF_SELECTED: SelfSelectedPortfolioContent,
}

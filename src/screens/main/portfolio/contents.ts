import type { ComponentType } from 'react'
import type { Portfolio } from '@/api'
import type { EntitiesRoutes } from '@/services'
import { CashPortfolioContent } from './cash/CashPortfolioContent'
import { DIYPortfolioContent } from './diy/DIYPortfolioContent'

type ContentProps = EntitiesRoutes['PortfolioScreen'] & { portfolio: Portfolio }

/** What the page shows for each kind of portfolio. One that isn't named here has no page. */
export const contents: { [Kind in Portfolio['manage_type']]?: ComponentType<ContentProps> } = {
  CASH: CashPortfolioContent,
  DIY: DIYPortfolioContent,
}

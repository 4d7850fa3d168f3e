import type { Portfolio } from '@/api'
import { trackPortfolio } from '@/services'

/** Tells which element of the page was pressed, by its title. */
export const trackPageClick = (portfolio: Portfolio, button: string) =>
  trackPortfolio('portfolio_page_click', portfolio, { button })

import type { Portfolio } from '@/api'
import { AnalyticService } from './AnalyticService'

/** Records an event with the kind of portfolio that it is about. */
export const trackPortfolio = (
  event: string,
  portfolio: Portfolio | null,
  details?: Record<string, unknown>,
) =>
  AnalyticService.trackEvent(event, {
    manage_type: portfolio?.manage_type,
    regulatory_type: portfolio?.regulatory_type,
    ...details,
  })

/** Records a step of the request for a review, with the portfolio on whose page it was made. */
export const trackReview = (event: string, portfolio: Portfolio | null) =>
  trackPortfolio(event, portfolio, { preset: portfolio?.preset })

/** Tells which element of the page was pressed, by its title. */
export const trackPageClick = (portfolio: Portfolio | null, button: string) =>
  trackPortfolio('portfolio_page_click', portfolio, { button })

import type { Portfolio } from '@/api'
import { AnalyticService } from '@/services'

/** Tells which element of the page was pressed, by its title. */
export const trackPageClick = ({ manage_type, regulatory_type }: Portfolio, button: string) =>
  AnalyticService.trackEvent('portfolio_page_click', { manage_type, regulatory_type, button })

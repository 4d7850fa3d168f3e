import type { Portfolio } from '@/api'
import { BACKEND_DATE_FORMAT, formatDate } from '../format/dates'
import { AnalyticService } from './AnalyticService'

/** Records a step towards a first savings plan, with the age of the portfolio. */
export const trackPlanInterest = (
  event: string,
  { manage_type, created }: Portfolio,
  details?: Record<string, unknown>,
) =>
  AnalyticService.trackEvent(event, {
    manage_type,
    portfolio_created_date: formatDate(created, BACKEND_DATE_FORMAT),
    ...details,
  })

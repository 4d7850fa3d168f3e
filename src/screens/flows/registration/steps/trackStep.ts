import { AnalyticService } from '@/services'

/** Only individuals register in the app. */
export const trackStep = (event: string) => AnalyticService.trackEvent(event, { client_type: 'INDIVIDUAL' })

import { AnalyticService } from '@/services'
import type { DraftSecurity } from '@/store'

/** Records a step of the shop with the ETFs of a new portfolio as its basket. */
export const trackDraft = (event: 'view_cart' | 'purchase', draft: DraftSecurity[]) =>
  AnalyticService.trackEvent(event, {
    currency: 'GBP',
    value: null,
    payment_type: null,
    item_id: draft.map(({ security_id }) => security_id),
    item_name: draft.map(({ name }) => name),
    item_brand: draft.map(({ brand }) => brand),
    item_category: draft.map(({ category }) => category),
    price: draft.map(() => 1),
    quantity: draft.map(() => 1),
  })

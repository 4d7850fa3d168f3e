import type { Security } from '@/api'
import { AnalyticService } from './AnalyticService'

/** Records a shopping event with the ETF as its item. The category is the list in which the client found it. */
export const trackSecurity = (
  event: 'select_item' | 'view_item' | 'add_to_cart' | 'view_cart',
  { id, title, provider_filter_name }: Pick<Security, 'id'> & Partial<Security>,
  category?: string,
) =>
  AnalyticService.trackEvent(event, {
    currency: 'GBP',
    value: null,
    payment_type: null,
    item_id: id,
    item_name: title,
    item_brand: provider_filter_name,
    item_category: category,
    price: null,
    quantity: 1,
  })

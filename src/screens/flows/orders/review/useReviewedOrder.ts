import { useState } from 'react'
import { useAppSelector } from '@/hooks'
import { getCachedPendingOrder } from '@/store'

/**
 * The order that the client confirms. Another one, whose answer comes late, may take its place in the store:
 * what is shown stays what is sent.
 */
export const useReviewedOrder = (orderId: number) => {
  const cached = useAppSelector(getCachedPendingOrder)
  const [order, setOrder] = useState(cached)
  if (cached?.id === orderId && cached !== order) setOrder(cached)
  return order?.id === orderId ? order : null
}

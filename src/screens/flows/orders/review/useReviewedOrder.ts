import { useState } from 'react'
import { useAppSelector } from '@/hooks'
import { getPendingOrder } from '@/store'

/** The order that the client confirms. It stays as it is shown, also when the list is loaded without it. */
export const useReviewedOrder = (orderId: number) => {
  const known = useAppSelector((state) => getPendingOrder(state, orderId))
  const [order, setOrder] = useState(known)
  if (known && known.id !== order?.id) setOrder(known)
  return order?.id === orderId ? order : null
}

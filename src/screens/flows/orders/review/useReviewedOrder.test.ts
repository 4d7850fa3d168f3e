/*
 * Runs the hook against a real store and checks that the order on show changes with the requested
 * id alone.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { AppStore } from '@/store'
import { PendingOrderActions, reducers } from '@/store'
import { aPendingOrder, withStore } from '@/testing'
import { useReviewedOrder } from './useReviewedOrder'

test('the order on show is the one that is confirmed, whatever else is drawn up before or meanwhile', () => {
  const store = configureStore({ reducer: reducers }) as AppStore
  const drawUp = (id: number) =>
    store.dispatch(PendingOrderActions.cachePendingOrder({ order: aPendingOrder({ id, state: 'NEW' }) }))
  drawUp(8)
  drawUp(6)
  const { result, rerender } = renderHook(useReviewedOrder, { initialProps: 8, wrapper: withStore(store) })
  expect(result.current?.id).toBe(8)
  // Neither a newer order 7 nor an emptied list may replace order 8.
  act(() => drawUp(7))
  act(() => store.dispatch(PendingOrderActions.setPendingOrders({ orders: [] })))
  expect(result.current?.id).toBe(8)
  act(() => {
    drawUp(9)
    // This list was requested before the order was drawn up.
    store.dispatch(PendingOrderActions.setPendingOrders({ orders: [] }))
  })
  // Order 9 is first asked for after the empty list, so the store must still have it here.
  rerender(9)
  expect(result.current?.id).toBe(9)
  // No order 10 exists. The hook still holds 9, but the ids differ, so it gives null.
  rerender(10)
  expect(result.current).toBeNull()
})

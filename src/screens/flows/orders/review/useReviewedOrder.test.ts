import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { AppStore } from '@/store'
import { PendingOrderActions, reducers } from '@/store'
import { aPendingOrder, withStore } from '@/testing'
import { useReviewedOrder } from './useReviewedOrder'

test('the order on show is the one that is confirmed, also when another is drawn up late', () => {
  const store = configureStore({ reducer: reducers }) as AppStore
  const drawUp = (id: number) =>
    store.dispatch(PendingOrderActions.cachePendingOrder({ order: aPendingOrder({ id }) }))
  drawUp(8)
  const { result, rerender } = renderHook(useReviewedOrder, { initialProps: 8, wrapper: withStore(store) })
  act(() => drawUp(7))
  expect(result.current?.id).toBe(8)
  act(() => drawUp(9))
  rerender(9)
  expect(result.current?.id).toBe(9)
  rerender(10)
  expect(result.current).toBeNull()
})

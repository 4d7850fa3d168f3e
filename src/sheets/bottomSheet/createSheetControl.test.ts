import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { createSheetControl } from './createSheetControl'

test.each([
  ['that was only just asked for is taken down', true, 1],
  ['that was never opened is left alone', false, 0],
])('when its owner goes, a sheet %s', (_, isAsked, dismissals) => {
  const { modal, handle, abandon } = createSheetControl()
  const dismiss = jest.fn()
  modal.current = { present: jest.fn(), dismiss } as unknown as BottomSheetModal
  if (isAsked) handle.present()
  abandon()
  expect(dismiss).toHaveBeenCalledTimes(dismissals)
})

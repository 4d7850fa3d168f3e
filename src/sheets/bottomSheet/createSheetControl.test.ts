/*
 * Checks the control behind a sheet without drawing one. A test puts a stub with `present` and
 * `dismiss` into `modal.current`, calls `handle` as an owner would, and calls the `handle…`
 * functions as the package's reports. The usual order is `handle.present`, `handleOpening`,
 * `handleArrival`, and at the end `handleLeaving` and `handleClosed`. What the controls share,
 * such as `sheetStack`, "back" and the veil, outlives a test, so every control made by `create` is
 * abandoned afterwards.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { Keyboard } from 'react-native'
import { back, scenes } from '@/device'
import { navigationRef } from '@/services'
import { closeAllSheets, createSheetControl } from './createSheetControl'
import { sheetStack } from './sheetStack'

const controls: ReturnType<typeof createSheetControl>[] = []
const create = () => {
  const control = createSheetControl()
  controls.push(control)
  return control
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  // `splice(0)` empties the list while handing over its controls, so none is abandoned again after
  // the next test.
  for (const { abandon } of controls.splice(0)) abandon()
  // Timers that abandoning has started must run while the clock is still fake, or what they clear
  // would stay for the next test.
  jest.runOnlyPendingTimers()
  jest.useRealTimers()
})

test.each([
  ['that was only just asked for is taken down', true, 1],
  ['that was never opened is left alone', false, 0],
])('when its owner goes, a sheet %s', (_, isAsked, dismissals) => {
  const { modal, handle, abandon } = create()
  const dismiss = jest.fn()
  modal.current = { present: jest.fn(), dismiss } as unknown as BottomSheetModal
  if (isAsked) handle.present()
  abandon()
  expect(dismiss).toHaveBeenCalledTimes(dismissals)
})

test.each([
  ['before the client moved on never stays', 'page of 14', 1],
  ['for the new page stays', 'page of 15', 0],
])('a sheet that was asked for %s', (_, place, dismissals) => {
  // The key of the route stands for the page the client is on.
  const stand = (key: string) =>
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [{ key }] } as never)
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const { modal, handle, handleOpening } = create()
  const dismiss = jest.fn()
  modal.current = { present: jest.fn(), dismiss } as unknown as BottomSheetModal
  stand(place)
  handle.present()
  stand('page of 15')
  // The sheet has not begun to open yet. One asked for on page 14 must go, but one asked for on
  // page 15 has to outlive this call, which may come after the new page has asked for it.
  closeAllSheets()
  handleOpening()
  expect(dismiss).toHaveBeenCalledTimes(dismissals)
})

test('"back" before a sheet has begun to move is the sheet’s, and closes it once it can', () => {
  const release = jest.fn()
  const add = jest.spyOn(back, 'add').mockReturnValueOnce(release)
  const { modal, handle, handleOpening } = create()
  const dismiss = jest.fn()
  modal.current = { present: jest.fn(), dismiss } as unknown as BottomSheetModal
  handle.present()
  // Calls the listener that the sheet has just registered. True means that the press is used up,
  // although the package can't be told to dismiss before `handleOpening`.
  expect(add.mock.lastCall?.[0]()).toBe(true)
  expect(release).toHaveBeenCalled()
  expect(dismiss).not.toHaveBeenCalled()
  handleOpening()
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test.each([
  ['closes before a sheet opens, which would open behind it', false, ['keyboard', 'sheet']],
  ['stays for the field of a lock that a sheet opens under', true, ['sheet']],
])('the keyboard %s', (_, isLocked, order) => {
  const asked: string[] = []
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void asked.push('keyboard'))
  // Holding "back" is how a lock shows itself here; the keyboard then belongs to the field of the
  // lock.
  const release = isLocked ? back.hold() : () => {}
  const { modal, handle } = create()
  modal.current = { present: () => asked.push('sheet'), dismiss: jest.fn() } as unknown as BottomSheetModal
  handle.present()
  // An open sheet may have a field of its own.
  handle.present()
  release()
  expect(asked).toEqual(order)
})

test.each<[string, (control: ReturnType<typeof createSheetControl>) => void]>([
  ['is dismissed', ({ handle }) => handle.dismiss()],
  ['is left by a press above it', ({ handleLeaving }) => handleLeaving()],
  ['is left too early for the package to tell', ({ handleClosed }) => handleClosed()],
])('the keyboard closes once, and before its field has gone, when the sheet %s', (_, end) => {
  const control = create()
  control.modal.current = { present: jest.fn(), dismiss: jest.fn() } as unknown as BottomSheetModal
  control.handle.present()
  control.handleOpening()
  // Counted from here, because `present` closes the keyboard as well.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear()
  // The last row has no report of leaving before `handleClosed`, so that call has to close the
  // keyboard itself. In the other rows it comes second and must do nothing.
  end(control)
  expect(dismiss).toHaveBeenCalledTimes(1)
  // By then the client may type on the page.
  control.handleClosed()
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test.each<[string, (control: ReturnType<typeof createSheetControl>) => void]>([
  ['is dismissed', ({ handle }) => handle.dismiss()],
  ['is dragged away', ({ handleLeaving }) => handleLeaving()],
  [
    'is dragged away, caught and let go',
    ({ handleLeaving, handleStanding }) => {
      // Caught by a finger, the sheet covers the page again, so it has to return to the stack and
      // leave it a second time.
      handleLeaving()
      handleStanding()
      expect(sheetStack.isEmpty()).toBe(false)
      handleLeaving()
    },
  ],
  ['is removed without having told that it closes', ({ handleClosed }) => handleClosed()],
  ['has lost its owner', ({ abandon }) => abandon()],
  ['is closed by a change of screen', () => closeAllSheets()],
])('a screen reader finds the page again once the sheet over it %s', (_, end) => {
  const control = create()
  control.modal.current = { present: jest.fn(), dismiss: jest.fn() } as unknown as BottomSheetModal
  control.handle.present()
  // It may never open.
  expect(sheetStack.isEmpty()).toBe(true)
  // Only the start of the movement puts the sheet on the stack. Were it done by `present`, a sheet
  // that never opens would keep the page hidden from screen readers.
  control.handleOpening()
  expect(sheetStack.isEmpty()).toBe(false)
  end(control)
  expect(sheetStack.isEmpty()).toBe(true)
})

test('a sheet that is dismissed just as it comes to stand is told again only when the package knows it open', () => {
  const { modal, handle, handleOpening, handleStanding, handleArrival } = create()
  const dismiss = jest.fn()
  modal.current = { present: jest.fn(), dismiss } as unknown as BottomSheetModal
  handle.present()
  handleOpening()
  handle.dismiss()
  // Standing again looks like a sheet that was caught, yet this one has been dismissed. It is not
  // told at this point but at `handleArrival`, which makes the second call.
  handleStanding()
  expect(dismiss).toHaveBeenCalledTimes(1)
  handleArrival()
  expect(dismiss).toHaveBeenCalledTimes(2)
})

// Each row is a way in which waiting for the sheet ends. The last one goes through a whole catch,
// after which no veil may be left behind.
test.each<[string, (control: ReturnType<typeof createSheetControl>) => void]>([
  ['has come into sight', ({ handleInSight }) => handleInSight()],
  ['has arrived, on a phone too busy to show its way', ({ handleArrival }) => handleArrival()],
  ['is dismissed', ({ handle }) => handle.dismiss()],
  ['has lost its owner', ({ abandon }) => abandon()],
  [
    'was caught while it closed',
    ({ handleOpening, handleInSight, handleLeaving, handleStanding }) => {
      handleOpening()
      handleInSight()
      handleLeaving()
      handleStanding()
    },
  ],
])('the spot of the press that opened a sheet takes the next one once the sheet %s', (_, end) => {
  const control = create()
  control.modal.current = { present: jest.fn(), dismiss: jest.fn() } as unknown as BottomSheetModal
  control.handle.present()
  // Time alone doesn't lift the veil: after two seconds without a sign of the sheet it is still
  // there.
  jest.advanceTimersByTime(2000)
  expect(scenes.veil.get()).toBeDefined()
  end(control)
  expect(scenes.veil.get()).toBeDefined()
  // The veil outlasts the event for a moment, so a quick second press on the same spot is still
  // held off, and 300 ms later it has gone.
  jest.advanceTimersByTime(300)
  expect(scenes.veil.get()).toBeUndefined()
})

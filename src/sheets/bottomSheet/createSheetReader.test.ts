/*
 * Checks where a phone's screen reader is led when a sheet opens, with and without the app lock.
 * Each case puts the sheet on the shared stack, registers titles, calls `read`, and then counts
 * focus moves or announcements.
 */
import type { Text } from 'react-native'
import { TextInput } from 'react-native'
import { announce, back, focus } from '@/device'
import { createSheetReader } from './createSheetReader'
import { sheetStack } from './sheetStack'

jest.mock('@/device/announce', () => ({ announce: jest.fn() }))

const moveTo = jest.spyOn(focus, 'moveTo').mockImplementation()
const focusedInput = jest.spyOn(TextInput.State, 'currentlyFocusedInput')
const [title, secondTitle] = [{}, {}] as Text[]
const sheet = {}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  // Clearing the mocks forgets their calls but keeps their return values, so the field that one
  // case reports as focused has to be taken back here.
  focusedInput.mockReturnValue(null as never)
})

test.each([
  ['begins with the first title of a sheet', [title, secondTitle], false, [[title]], 0],
  ['says at least that a sheet without a title has come', [], false, [], 1],
  ['stays with a field that has taken the focus', [title], true, [], 0],
])('a screen reader %s', (_, titles, hasField, moves, announcements) => {
  const leave = sheetStack.add(sheet)
  const { addTitle, read } = createSheetReader()
  for (const one of titles) addTitle(one ?? null)
  if (hasField) focusedInput.mockReturnValue({} as never)
  read(sheet)
  // The stack outlives a case: a sheet left on it would still be there for the next.
  leave()
  expect(moveTo.mock.calls).toEqual(moves)
  expect(announce).toHaveBeenCalledTimes(announcements)
})

test.each([
  ['is read once that opens', false, 1],
  ['and has gone by then isn’t read', true, 0],
])('a sheet that opens under the lock %s', async (_, hasGone, moves) => {
  const release = back.hold()
  const leave = sheetStack.add(sheet)
  const { addTitle, read } = createSheetReader()
  addTitle(title ?? null)
  read(sheet)
  jest.runAllTimers()
  expect(moveTo).not.toHaveBeenCalled()
  if (hasGone) leave()
  release()
  // Promise callbacks that `release` has queued run here, so a timer they set exists before the
  // timers are run.
  await Promise.resolve()
  jest.runAllTimers()
  leave()
  expect(moveTo).toHaveBeenCalledTimes(moves)
})

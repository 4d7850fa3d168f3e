/*
 * Checks how questions, the "back" press, pushes and crash reports behave for the rest of the app.
 * The tests press and tap through `testSwitches`, while two of them load the phone's `Alert` by
 * its full file name and let a spy stand in for React Native's own. `back.hold()` plays the lock,
 * and its release must follow, or later tests would start locked.
 */
import { render, screen } from '@testing-library/react-native'
import { Alert as PhoneAlert, Text } from 'react-native'
import { Alert, back, crash, log, push, questions } from '.'
import { testSwitches } from './testSwitches'

test('a test sees what the app reports, and sends nothing', () => {
  const Root = crash.wrap(() => <Text>Brimvale</Text>)
  render(<Root />)
  crash.captureException(new Error('no picture'))

  expect(screen.getByText('Brimvale')).toBeTruthy()
  expect(log.entries).toMatchObject([
    { kind: 'crash', name: 'exception', data: { message: 'Error: no picture' } },
  ])
})

test('a question waits for its one answer', () => {
  const onPress = jest.fn()
  const onChange = jest.fn()
  const stop = questions.subscribe(onChange)
  Alert.alert('Too many attempts!', 'Try later', undefined, { isFromLock: true })
  Alert.alert('Log out?', undefined, [{ text: 'Log out', onPress }])
  const [first, second] = questions.getAll()
  expect(first).toMatchObject({ message: 'Try later', buttons: [{ text: 'OK' }], isFromLock: true })

  // The loop runs twice, once for each letter, and the second answer finds the question gone.
  // `onChange` thus counts 3: two questions and one answer.
  for (const _ of 'ab') questions.answer(second!.id, second!.buttons[0])
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(onChange).toHaveBeenCalledTimes(3)
  expect(questions.getAll()).toEqual([first])
  stop()
})

test("a phone's question that was open when the app locked does nothing any more", () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation()
  const onPress = jest.fn()
  const { Alert: phone } = require('./Alert.ts') as { Alert: typeof Alert }
  phone.alert('Delete portfolio', undefined, [{ text: 'Delete', onPress }])
  phone.alert('Log out?', undefined, [{ text: 'Log out', onPress }], { isFromLock: true })
  // Picks the third argument, the buttons, of the two calls; the empty defaults keep a missing
  // call from throwing here.
  const [[, , ofApp] = [], [, , ofLock] = []] = ask.mock.calls
  const release = back.hold()
  ofApp?.[0]?.onPress?.()
  expect(onPress).not.toHaveBeenCalled()
  ofLock?.[0]?.onPress?.()
  release()
  ofApp?.[0]?.onPress?.()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test("a phone's question waits below the lock, and goes with the client", async () => {
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation()
  // Titles are compared as a whole list below, so calls left by an earlier test must not be in it.
  ask.mockClear()
  const onPress = jest.fn()
  const { Alert: phone } = require('./Alert.ts') as { Alert: typeof Alert }
  const getTitles = () => ask.mock.calls.map(([title]) => title)
  const answer = () => ask.mock.lastCall?.[2]?.[0]?.onPress?.()
  const whileLocked = async (act: () => void) => {
    const release = back.hold()
    const before = getTitles()
    act()
    expect(getTitles()).toEqual(before)
    release()
    await Promise.resolve()
  }

  await whileLocked(() => phone.alert('Sign', undefined, [{ text: 'Go', onPress }]))
  // An answer under the lock doesn't count: the question is put again after the release, hence
  // "Sign" twice.
  await whileLocked(answer)
  expect(getTitles()).toEqual(['Sign', 'Sign'])

  await whileLocked(() => {
    phone.alert('Of the last client')
    phone.withdrawAll()
  })
  // This presses the button of the second "Sign", which was withdrawn with the rest, so `onPress`
  // stays uncalled.
  answer()
  expect(getTitles()).toHaveLength(2)
  expect(onPress).not.toHaveBeenCalled()
})

test('the last handler for "back" is asked first, the others while it has nothing to do', () => {
  const asked: string[] = []
  const add = (name: string, isDone: boolean) =>
    back.add(() => {
      asked.push(name)
      return isDone
    })
  add('screen', true)
  const removeSheet = add('sheet', true)
  add('closed dialog', false)

  // The dialog returns false, so the press goes on to the sheet, which takes it; once the sheet is
  // removed, the screen does.
  testSwitches.pressBack()
  removeSheet()
  testSwitches.pressBack()
  expect(asked).toEqual(['closed dialog', 'sheet', 'closed dialog', 'screen'])
})

test('while the lock holds "back", only what it asks itself hears of a press', () => {
  const asked: string[] = []
  // `push` gives the new length, at least 1, so each handler here takes the press and none below
  // it is asked.
  const add = (name: string, isFromLock = false) => back.add(() => Boolean(asked.push(name)), { isFromLock })
  add('screen')
  const release = back.hold()
  add('sheet that opens under the lock')
  testSwitches.pressBack()
  expect(asked).toEqual([])

  const close = add('question of the lock', true)
  testSwitches.pressBack()
  close()
  release()
  testSwitches.pressBack()
  expect(asked).toEqual(['question of the lock', 'sheet that opens under the lock'])
})

test('pushes are off until a test switches them on', async () => {
  expect(await push.getPermission()).toEqual({ status: 'denied', canAskAgain: false })
  testSwitches.pushStatus = 'undetermined'
  testSwitches.pushAnswer = 'granted'
  expect(await push.requestPermission()).toBe('granted')

  const onTapped = jest.fn()
  // Subscribes and stops at once: the tap has no listener, yet stays readable as the last one.
  push.onTapped(onTapped)()
  testSwitches.tapPush({ url: 'brimvale://dashboard/' })
  expect(onTapped).not.toHaveBeenCalled()
  expect(push.getLastTapped()).toEqual({ data: { url: 'brimvale://dashboard/' } })
})

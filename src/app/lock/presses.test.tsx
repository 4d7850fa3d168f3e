/*
 * Sends presses of several kinds through AppLockContainer and checks which of them reach their
 * target and what they do to the lock. `draw` builds a signed-in store with its data loaded, stops
 * the clock at a known time and renders the target inside the container. The shared `onPress` mock
 * then counts what got through, and the store tells whether the app is locked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Keyboard, Alert as PhoneAlert, Pressable } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { Alert, back, TextInput } from '@/device'
import { AppActions, AuthActions, createStore, NetworkActions, signOut } from '@/store'
import { withStore } from '@/testing'
import { Touchable } from '@/ui'
import { AppLockContainer } from './AppLockContainer'

// The phone's modules in place of their browser twins.
jest.mock('@/device/Alert', () => jest.requireActual('@/device/Alert.ts'))
jest.mock('@/device/ConcealableView', () => jest.requireActual('@/device/ConcealableView.tsx'))
jest.mock('@/device/TextInput', () => jest.requireActual('@/device/TextInput.tsx'))
jest.mock('@/device/TouchArea', () => jest.requireActual('@/device/TouchArea.tsx'))
// Without a lock screen of its own, whatever hides or stops the target here is the container's
// doing.
jest.mock('./LockLayer', () => ({ LockLayer: () => null }))

const minute = 60_000

const getTarget = () => screen.getByTestId('target', { includeHiddenElements: true })

/** As React Native hands such an event on: down through the views to its target, and up again. */
const send = (name: 'onClick' | 'onFocus') => {
  const target = getTarget()
  const up: ReactTestInstance[] = []
  // Only host views have a string as their type. Components in between are left out, as they would
  // have a handler called twice that they merely pass on.
  for (let view: ReactTestInstance | null = target; view; view = view.parent)
    if (typeof view.type === 'string') up.push(view)
  // Once a handler stops the event, `tell` skips all that follow. This is how a view above can
  // keep a press from its target while capturing.
  let isStopped = false
  const stopPropagation = () => {
    isStopped = true
  }
  const tell = (view: ReactTestInstance, handler: string) =>
    isStopped || view.props[handler]?.({ target, currentTarget: view, nativeEvent: {}, stopPropagation })
  act(() => {
    for (const view of [...up].reverse()) tell(view, `${name}Capture`)
    for (const view of up) tell(view, name)
  })
}

const onPress = jest.fn()

const draw = async (content: ReactNode) => {
  jest.useFakeTimers({ now: 100 * minute })
  // The mock is shared by all tests, so its count starts afresh with each drawing.
  onPress.mockClear()
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  store.dispatch(NetworkActions.setDataLoaded(true))
  // Idle time is counted from here, minute 100 of the fake clock.
  store.dispatch(AppActions.trackLastActivityTime())
  render(<AppLockContainer>{content}</AppLockContainer>, { wrapper: withStore(store) })
  return store
}

const button = <Pressable key="button" testID="target" onPress={onPress} />

const answerQuestion = () => {
  // The phone's alert is replaced, so no question appears. The last line takes the first button
  // from the arguments it was given and presses that, which goes through whatever the app's own
  // Alert has wrapped around the handler.
  const ask = jest.spyOn(PhoneAlert, 'alert').mockImplementation()
  Alert.alert('Delete portfolio', undefined, [{ text: 'Delete', onPress }])
  act(() => ask.mock.lastCall?.[2]?.[0]?.onPress?.())
}

const pressBack = () => {
  // The mock returns undefined, which becomes true: the back press counts as handled and goes no
  // further.
  const remove = back.add(() => onPress() ?? true)
  act(() => void (globalThis as { __device?: { pressBack: () => void } }).__device?.pressBack())
  remove()
}

test.each<[string, ReactNode, () => void]>([
  ["a screen reader's click on any button", button, () => send('onClick')],
  [
    'one of its named actions',
    <Touchable key="step" testID="target" onAccessibilityAction={onPress} />,
    () => act(() => getTarget().props.onAccessibilityAction({})),
  ],
  [
    "the keyboard's return key",
    <TextInput key="field" testID="target" onSubmitEditing={onPress} />,
    () => fireEvent(getTarget(), 'submitEditing'),
  ],
  ["an answer to the phone's own question", null, answerQuestion],
  ['the back button', null, pressBack],
])('%s counts as activity; after two idle minutes it only locks', async (_, content, press) => {
  const store = await draw(content)
  // The first two presses come 1.5 minutes apart. Together that is 3 minutes, more than the two
  // allowed, so the second gets through only if the first counted as activity. The third comes
  // after 2.5 minutes: it locks the app and isn't passed on, which leaves the count at 2.
  for (const minutes of [1.5, 1.5, 2.5]) {
    expect(store.getState().app.isLocked).toBe(false)
    jest.setSystemTime(Date.now() + minutes * minute)
    press()
  }
  expect(onPress).toHaveBeenCalledTimes(2)
  expect(store.getState().app.isLocked).toBe(true)
})

test('under the lock the app is laid out, but not read out, and takes neither a click nor the keyboard', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  const store = await draw(button)
  send('onFocus')
  expect(dismiss).not.toHaveBeenCalled()

  act(() => void store.dispatch(AppActions.lock()))
  // This query leaves out hidden elements, as a screen reader would, whereas `getTarget` asks for
  // them too and so can still send events below the lock.
  expect(screen.queryByTestId('target')).toBeNull()
  expect(JSON.stringify(screen.toJSON())).not.toContain('"display":"none"')
  send('onClick')
  send('onFocus')
  expect(onPress).not.toHaveBeenCalled()
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('who logs out at the keypad gets no glimpse of what is still leaving', async () => {
  const store = await draw(button)
  act(() => void store.dispatch(AppActions.lock()))
  act(() => {
    store.dispatch(signOut())
  })
  expect(screen.queryByTestId('target')).toBeNull()
  // One second outlasts the 600 ms for which useLogoutCover hides the leaving screens.
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByTestId('target')).toBeTruthy()
})

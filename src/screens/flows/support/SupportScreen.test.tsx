/*
 * Checks when the support page scrolls to its end: on the keyboard's appearance while the message
 * is typed, or on focus if the keyboard is up already.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Keyboard, ScrollView } from 'react-native'
import { KeyboardEvents } from 'react-native-keyboard-controller'
import { createStore } from '@/store'
import { withScreen } from '@/testing'
import { SupportScreen } from './SupportScreen'

test('the page scrolls to the message when that is typed: iOS leaves a field of several lines where it is', async () => {
  const { store } = await createStore()
  // Keeps the page's keyboard listeners, so that the test can play the keyboard's appearance
  // itself.
  const listeners = new Set<() => void>()
  jest.spyOn(KeyboardEvents, 'addListener').mockImplementation((_, listener) => {
    listeners.add(listener as () => void)
    return { remove: () => listeners.delete(listener as () => void) } as never
  })
  render(<SupportScreen />, { wrapper: withScreen(store) })
  const scroll = jest
    .spyOn(screen.UNSAFE_getByType(ScrollView).instance, 'scrollToEnd')
    .mockReturnValue(undefined)
  const focus = (name: string) => fireEvent(screen.getByLabelText(name), 'focus')
  const blur = (name: string) => fireEvent(screen.getByLabelText(name), 'blur')
  const showKeyboard = () => act(() => listeners.forEach((hear) => void hear()))

  // Another field has focus here, so the keyboard's appearance must not move the page.
  focus('Email')
  showKeyboard()
  expect(scroll).not.toHaveBeenCalled()
  blur('Email')
  focus('Message')
  showKeyboard()
  expect(scroll).toHaveBeenCalledTimes(1)

  // The keyboard stays up between fields, so no event follows. The focus itself must scroll, which
  // makes the second call in total.
  blur('Message')
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true)
  focus('Message')
  expect(scroll).toHaveBeenCalledTimes(2)
})

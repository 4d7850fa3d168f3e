/*
 * Checks two things the text field does for Android: bringing back a closed keyboard and changing
 * its layout on focus. The native calls are replaced by spies, so the first test sees which call a
 * press makes, not a keyboard.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform, StyleSheet, TextInput } from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'
import { SearchField } from '../search/SearchField'
import { InputField } from './InputField'

const getField = (name: string) => screen.getByLabelText(name)

// The outer press area and the input share the id "box", and the first match is the outer one. The
// search is pressed on its cross instead.
test.each([
  ['a field', () => <InputField label="Email" testID="box" />, () => screen.getAllByTestId('box')[0]!],
  ['a search', () => <SearchField value="gold" />, () => screen.getByLabelText('Clear')],
])('on Android a press on %s brings back the keyboard that "back" has closed', (_, draw, getPressed) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const setFocusTo = jest.spyOn(KeyboardController, 'setFocusTo').mockReset()
  render(draw())
  const focus = jest.spyOn(screen.UNSAFE_getByType(TextInput).instance, 'focus').mockReset()
  // An input without the focus is simply focused. One that still has it needs the keyboard
  // controller, as the second press shows.
  const isFocused = jest
    .spyOn(screen.UNSAFE_getByType(TextInput).instance, 'isFocused')
    .mockReturnValue(false)
  fireEvent.press(getPressed())
  expect(focus).toHaveBeenCalledTimes(1)
  expect(setFocusTo).not.toHaveBeenCalled()
  isFocused.mockReturnValue(true)
  fireEvent.press(getPressed())
  expect(setFocusTo).toHaveBeenCalledWith('current')
  // Also gives `Platform.OS` its own value back for the next test.
  jest.restoreAllMocks()
})

test('the focus changes the width of an empty field, so that Android offers what it has saved for it', () => {
  render(<InputField label="Email" />)
  const getMargin = () => StyleSheet.flatten(getField('Email').props.style).marginRight
  const margin = getMargin()
  fireEvent(getField('Email'), 'focus')
  // The right margin makes room for the cross while the field is still empty.
  expect(getMargin()).not.toBe(margin)
})

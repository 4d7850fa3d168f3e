/*
 * Plays the steps of one press by hand: the keypad's capture, the key's touch, then the press
 * itself. However the touch is reported, exactly one digit must come out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { Touchable } from '../../ui/Touchable'
import { useKeyTouches } from './useKeyTouches'

const finger = { identifier: 0, pageX: 5, pageY: 5 }
const touch = { ...finger, touches: [finger] }

let typed = ''
const Keypad = () => {
  const { around, getHandlers } = useKeyTouches((key) => {
    typed += key
  })
  return (
    <View {...around} testID="keypad">
      <Touchable {...getHandlers('7')} testID="key">
        <Text>7</Text>
      </Touchable>
    </View>
  )
}

// The same event object types on touch, and the press then adds nothing. A copy fails the identity
// check and a missing one is never heard, so there the press types.
test.each([
  ['tells the key of it', touch],
  ['tells the key of it in words of its own', { ...touch }],
  ['never tells the key of it', undefined],
])('a press types once, also if the phone %s', (_, heard) => {
  typed = ''
  render(<Keypad />)
  screen.getByTestId('keypad').props.onStartShouldSetResponderCapture({ nativeEvent: touch })
  if (heard) screen.getByTestId('key').props.onTouchStart({ nativeEvent: heard })
  fireEvent.press(screen.getByTestId('key'))
  expect(typed).toBe('7')
})

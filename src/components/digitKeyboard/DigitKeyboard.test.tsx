/*
 * Presses single keys and compares everything that happened, in order. The vibration and the
 * handlers write into one shared list, so a vibration that came after its action would fail too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { haptics } from '@/device'
import { DigitKeyboard } from './DigitKeyboard'

const calls: string[] = []

const draw = (props: Partial<ComponentProps<typeof DigitKeyboard>> = {}) => {
  // Emptied in place, since the list outlives each case.
  calls.length = 0
  jest.spyOn(haptics, 'tap').mockImplementation(() => calls.push('tap'))
  render(
    <DigitKeyboard
      onDigitPress={(digit) => calls.push(digit)}
      onBackspacePress={() => calls.push('back')}
      onBiometricPress={() => calls.push('face')}
      {...props}
    />,
  )
}
const press = (key: string) => fireEvent.press(screen.getByTestId(`digit-key-${key}`))

// An explicit undefined overrides the default handler, so that case shows a biometric key that
// vibrates and does nothing else.
test.each([
  [{}, '0', ['tap', '0']],
  [{}, '←', ['tap', 'back']],
  [{}, '', []],
  [{ biometricType: 'FACE' as const }, '', ['tap', 'face']],
  [{ biometricType: 'FACE' as const, onBiometricPress: undefined }, '', ['tap']],
  [{ disabled: true }, '7', []],
])('with %j the key "%s" gives %j', (props, key, expected) => {
  draw(props)
  press(key)
  expect(calls).toEqual(expected)
})

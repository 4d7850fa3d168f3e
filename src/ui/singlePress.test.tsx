import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { Card } from './Card'
import { TextLink } from './TextLink'
import { Touchable } from './Touchable'

const label = <Text>Save</Text>
const settle: (() => void)[] = []
const save = jest.fn(() => new Promise<void>((resolve) => void settle.push(resolve)))

test.each<[string, () => ReactElement, number]>([
  ['a card takes no second press', () => <Card onPress={save}>{label}</Card>, 1],
  ['nor does a row', () => <Touchable onPress={save}>{label}</Touchable>, 1],
  ['nor does a link', () => <TextLink onPress={save}>Save</TextLink>, 1],
  [
    'a switch can be turned back',
    () => (
      <Touchable accessibilityRole="switch" onPress={save}>
        {label}
      </Touchable>
    ),
    2,
  ],
])('while the first press is being saved, %s', async (_, draw, count) => {
  jest.useFakeTimers()
  save.mockClear()
  render(draw())
  const press = async () => {
    fireEvent.press(screen.getByText('Save'))
    await act(() => jest.advanceTimersByTimeAsync(100))
  }
  await press()
  await press()
  expect(save).toHaveBeenCalledTimes(count)
  await act(async () => {
    for (const end of settle.splice(0)) end()
  })
  await press()
  expect(save).toHaveBeenCalledTimes(count + 1)
})

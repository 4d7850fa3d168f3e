/*
 * Checks how pressables behave while the promise from their `onPress` is pending: whether they
 * take another press, and when they show that they wait. `save` leaves each promise open and puts
 * its resolver into `settle`; `answer` then resolves all that are open. So a test decides on the
 * faked clock how long an answer takes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { Button } from './Button'
import { Card } from './Card'
import { TextLink } from './TextLink'
import { Touchable } from './Touchable'

const label = <Text>Save</Text>
const settle: (() => void)[] = []
const save = jest.fn(() => new Promise<void>((resolve) => void settle.push(resolve)))

const answer = () =>
  act(async () => {
    // `splice(0)` empties the list as it hands it over, so no resolver is kept for the next
    // answer.
    for (const end of settle.splice(0)) end()
  })
afterEach(answer)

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
  // `save` is shared by all cases, and the counts below start from zero.
  save.mockClear()
  render(draw())
  const press = async () => {
    fireEvent.press(screen.getByText('Save'))
    await act(() => jest.advanceTimersByTimeAsync(100))
  }
  await press()
  await press()
  expect(save).toHaveBeenCalledTimes(count)
  await answer()
  await press()
  // Once answered, the pressable takes a press again: 1 becomes 2, and for the switch 2 becomes 3.
  expect(save).toHaveBeenCalledTimes(count + 1)
})

test.each<[string, () => ReactElement]>([
  ['a card', () => <Card onPress={save}>{label}</Card>],
  ['a row', () => <Touchable onPress={save}>{label}</Touchable>],
  ['a link', () => <TextLink onPress={save}>Save</TextLink>],
  ['a button', () => <Button title="Save" onPress={save} />],
])(
  '%s shows for a moment at least that it waits for an answer, and nothing when that comes at once',
  async (_, draw) => {
    jest.useFakeTimers()
    render(draw())
    // Waiting looks different from one component to another: either sign counts, faded content or
    // a spinner.
    const isShown = () => /"opacity":0.4|ActivityIndicator/.test(JSON.stringify(screen.toJSON()))
    /** In steps, so that each change is drawn when it comes. */
    const pass = async (time: number) => {
      for (let step = 0; step < time / 10; step += 1) await act(() => jest.advanceTimersByTimeAsync(10))
    }
    // One row for each answer time: the look just before the answer, just after it, and 260 ms
    // later. At 250 ms nothing has shown yet. At 400 ms the sign has only just come, so it
    // outlasts the answer for a while. At 1000 ms it has been seen long enough and goes at once.
    const shown: boolean[][] = []
    for (const time of [250, 400, 1000]) {
      fireEvent.press(screen.getByText('Save'))
      await pass(time)
      const looks = [isShown()]
      await answer()
      looks.push(isShown())
      await pass(260)
      shown.push([...looks, isShown()])
    }
    expect(shown).toEqual([
      [false, false, false],
      [true, true, false],
      [true, false, false],
    ])
  },
)

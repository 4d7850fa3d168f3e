/*
 * Drives the choice sheets the way a client does, pressing rows by their text and reading state
 * back through accessibility roles. Two ways of choosing are covered: checkbox lists, which gather
 * ticks until "Apply", and lists without that type, which report on the press itself. Expectations
 * compare the whole list of onSelect calls, so a report too many fails as surely as a wrong one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { FilterSheet } from './FilterSheet'
import { isAnyChosen } from './isAnyChosen'
import { SortSheet } from './SortSheet'
import { VariantsSheet } from './VariantsSheet'

const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Reads the state that a screen reader is told, so a row that looks ticked without announcing it
 * fails.
 */
const isChecked = (role: 'radio' | 'checkbox', name: string) =>
  screen.getByRole(role, { name }).props.accessibilityState.checked

const regions = [
  { title: 'Europe', value: 1 },
  { title: 'Japan', value: 2 },
]

// The list goes from empty, through two unreported ticks, to a selection that the owner really
// changes.
test('ticks outlive a new list of the same content, and are reported by "Apply" alone', async () => {
  const onSelect = jest.fn()
  const draw = (selected: number[]) => (
    <FilterSheet
      type="checkbox"
      isAutoHeight
      options={regions}
      selectedValues={selected}
      onSelect={onSelect}
    />
  )
  render(draw([]))
  press('Japan')
  press('Europe')
  // This empty array is a new object with the old content. A sheet that compared arrays by
  // identity would drop both ticks here.
  screen.rerender(draw([]))
  expect(onSelect).not.toHaveBeenCalled()
  press('Apply')
  // One call with one argument: the values in the order of the presses, Japan (2) before Europe
  // (1), not in the order of the options.
  await waitFor(() => expect(onSelect.mock.calls).toEqual([[[2, 1]]]))

  // Now the content differs, so the owner's selection replaces the ticks: Europe stays and Japan
  // goes.
  screen.rerender(draw([1]))
  expect([isChecked('checkbox', 'Europe'), isChecked('checkbox', 'Japan')]).toEqual([true, false])
  // Unlike a tick, "Reset" reports at once, with an empty list and no "Apply".
  press('Reset')
  expect(onSelect).toHaveBeenLastCalledWith([])
})

test('"Apply" reports a tick that a busy phone has not drawn yet', () => {
  const onSelect = jest.fn()
  render(<FilterSheet type="checkbox" isAutoHeight options={regions} onSelect={onSelect} />)
  // All three are found before the first press, so the presses below land on the rows as first
  // drawn.
  const rows = ['Japan', 'Europe', 'Apply'].map((text) => screen.getByText(text))
  jest.useFakeTimers()
  // Nothing is drawn before this ends.
  act(() => {
    // React holds back drawing until the act ends, so "Apply" is pressed while the screen still
    // shows no ticks. Values taken from the last drawing would give an empty list instead of [2,
    // 1].
    for (const row of rows) fireEvent.press(row)
    jest.runOnlyPendingTimers()
  })
  jest.useRealTimers()
  expect(onSelect.mock.calls).toEqual([[[2, 1]]])
})

// The row with false is the delicate one: it is a real choice and must mark "No", although a loose
// test for emptiness would count it as "Any".
test.each([
  [[], 'Any'],
  [[null], 'Any'],
  [[false], 'No'],
  [[true], 'Yes'],
])('the selection %j marks "%s" alone', (selectedValues, marked) => {
  // "Any" needs its own compare because an empty selection contains no value to match, not even
  // null.
  const options = [
    { title: 'Yes', value: true },
    { title: 'No', value: false },
    { title: 'Any', value: null, compare: isAnyChosen },
  ]
  render(
    <FilterSheet<boolean | null> options={options} selectedValues={selectedValues} onSelect={jest.fn()} />,
  )
  expect(['Yes', 'No', 'Any'].filter((name) => isChecked('radio', name))).toEqual([marked])
})

test('an option with an action of its own chooses nothing', () => {
  const [onPress, onSelect] = [jest.fn(), jest.fn()]
  // "Custom" has the value 3, yet that must never reach onSelect: its press goes to onPress, and
  // the later press on "Japan" reports [2] alone.
  render(<FilterSheet options={[...regions, { title: 'Custom', value: 3, onPress }]} onSelect={onSelect} />)
  press('Custom')
  press('Japan')
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(onSelect.mock.calls).toEqual([[[2]]])
})

test('the sort sheet marks the order that holds, and reports the pressed one', () => {
  const onSelect = jest.fn()
  render(<SortSheet selectedValues={['-ter']} onSelect={onSelect} />)
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('TER: High to low')
  fireEvent.press(screen.getByLabelText('Yield: High to low'))
  press('Relevance')
  // Each press reports a list of one. "Relevance" stands for no order and comes back as [null],
  // not as an empty list.
  expect(onSelect.mock.calls).toEqual([[['-estimated_yield']], [[null]]])
})

test('a variant comes back whole', () => {
  const onSelect = jest.fn()
  const weekly = { id: 'WEEKLY', name: 'Weekly', period: 'a week' }
  render(<VariantsSheet variants={[weekly]} onSelect={onSelect} />)
  press('Weekly')
  // Compares by identity: the caller gets the very object it passed in, not a copy or an id.
  expect(onSelect.mock.calls[0]?.[0]).toBe(weekly)
})

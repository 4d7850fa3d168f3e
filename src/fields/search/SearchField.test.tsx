/*
 * Checks that the text in the search bar doesn't depend on the speed of its owner: on a page whose
 * list never finishes drawing, and in a sheet where values come back late.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { use, useState } from 'react'
import { SearchField } from './SearchField'

/**
 * Never settles, so a component that reads it with use() stays suspended.
 */
const never = new Promise(() => {})

/** Once it has been searched, the list takes for ever to draw. */
const SlowSearch = () => {
  const [query, setQuery] = useState('')
  const [isSearched, setIsSearched] = useState(false)
  if (isSearched) use(never)
  const search = (text: string) => {
    setQuery(text)
    // Set in the same transition as the query, which therefore never finishes: the typed text can
    // be seen only if the field shows it ahead of its value.
    if (text) setIsSearched(true)
  }
  return <SearchField value={query} onChangeText={search} testID="search" />
}

test.each(['Clear', 'Cancel'])('letters and "%s" wait for no list', async (name) => {
  jest.useFakeTimers()
  render(<SlowSearch />)
  await act(async () => fireEvent.changeText(screen.getByTestId('search'), 'gold'))
  expect(screen.getByTestId('search').props.value).toBe('gold')
  await act(async () => fireEvent.press(screen.getByLabelText(name)))
  expect(screen.getByTestId('search').props.value).toBe('')
})

test('in a sheet a letter stays while its value is on the way, and gives way to another text from outside', () => {
  const sent: string[] = []
  const field = (value: string) => (
    <SearchField inBottomSheet value={value} onChangeText={(text) => sent.push(text)} testID="search" />
  )
  const { rerender } = render(field(''))
  const typed = ['S', 'ST', 'ST1']
  for (const text of typed) fireEvent.changeText(screen.getByTestId('search'), text)
  // "ST" is left out, as values may be skipped on their way back. An older value must not replace
  // the newer text.
  for (const value of ['', 'S', 'ST1']) {
    rerender(field(value))
    expect(screen.getByTestId('search').props.value).toBe('ST1')
  }
  expect(sent).toEqual(typed)
  // All typed texts have come back by now, so this one can only be the owner's own and empties the
  // field.
  rerender(field(''))
  expect(screen.getByTestId('search').props.value).toBe('')
})

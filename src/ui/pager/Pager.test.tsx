/*
 * Drives the pager as a phone would: scroll events stand for movement, and the mocked `scrollTo`
 * records what the pager does by itself. The mock moves nothing, so a test has to send the
 * positions of a glide, too. Time is faked because the pager takes itself to be at rest only after
 * a pause. The last test runs `usePager` alone, without drawing any page.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Platform, ScrollView, Text } from 'react-native'
import { Metrics } from '@/theme'
import { Pager } from './Pager'
import { usePager } from './usePager'

const { width } = Metrics.window
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo)
const onPageChange = jest.fn()

const pager = (pages: string, page: string) => (
  <Pager
    testID="pager"
    pages={[...pages]}
    page={page}
    onPageChange={onPageChange}
    renderPage={(name) => <Text>{name}</Text>}
  />
)

/**
 * Counts in pages, so 0.6 lies past the middle between the first and the second. No layout event
 * is sent here, so the pager still reckons with the window's width, as this does.
 */
const moveTo = (position: number) =>
  fireEvent.scroll(screen.getByTestId('pager'), { nativeEvent: { contentOffset: { x: position * width } } })

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

test('it glides to the page that its owner names, and reports none that it passes', () => {
  render(pager('a', 'a'))
  screen.rerender(pager('abc', 'c'))
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true })
  // These round to pages 0, 1 and 2. The first two differ from "c", but the glide is still on, so
  // they aren't taken for a swipe.
  for (const position of [0.2, 1, 2]) moveTo(position)
  expect(onPageChange).not.toHaveBeenCalled()
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(['c'])
})

test('a glide that springs back is no swipe, but a drag right after it is', () => {
  render(pager('ab', 'a'))
  screen.rerender(pager('ab', 'b'))
  // No timer runs in between, so the glide is still on at 0. Only the drag below ends it, and then
  // 0.4 rounds to 0 and reports "a".
  for (const position of [0.9, 0, 1]) moveTo(position)
  expect(onPageChange).not.toHaveBeenCalled()
  fireEvent(screen.getByTestId('pager'), 'scrollBeginDrag')
  moveTo(0.4)
  expect(onPageChange).toHaveBeenLastCalledWith('a')
})

test('a swipe is reported, left to the finger when the owner follows, and undone when not', () => {
  render(pager('abc', 'a'))
  moveTo(0.6)
  expect(onPageChange).toHaveBeenLastCalledWith('b')
  screen.rerender(pager('abc', 'b'))
  jest.runAllTimers()
  expect(scrollTo).not.toHaveBeenCalled()
  // "c" is reported, but the owner stays with "b": after the rest time the pager jumps back to 1 *
  // width.
  moveTo(2)
  jest.runAllTimers()
  expect(scrollTo).toHaveBeenLastCalledWith({ x: width, animated: false })
})

test.each([
  ['ios', false, true],
  ['android', false, false],
  ['android', true, true],
] as const)('on %s, pages for leafing: %s, swipe: %s', (os, isForLeafing, expected) => {
  jest.replaceProperty(Platform, 'OS', os)
  render(<Pager testID="pager" pages={['a']} page="a" isForLeafing={isForLeafing} renderPage={() => null} />)
  expect(screen.getByTestId('pager').props.scrollEnabled).toBe(expected)
  jest.restoreAllMocks()
})

test('a page stays in sight when one before it goes', () => {
  render(pager('abc', 'c'))
  moveTo(2)
  // "c" moves from place 2 to place 1 under the same name, hence the jump without animation.
  screen.rerender(pager('ac', 'c'))
  expect(scrollTo).toHaveBeenLastCalledWith({ x: width, animated: false })
})

test('only pages that were reached exist, also when the steps change', () => {
  const { result, rerender } = renderHook((steps: string) => usePager([...steps]), { initialProps: 'abcd' })
  const shown = () => `${result.current.paging.page} of ${result.current.paging.pages.join('')}`
  // Both calls count from the drawn page "a", so they lead to "b" and not to "c".
  act(() => {
    result.current.goNext()
    result.current.goNext()
  })
  expect(shown()).toBe('b of ab')
  act(() => result.current.goNext())
  act(() => result.current.goBack())
  expect(shown()).toBe('b of abc')
  // "x" was never reached, so it and all behind it are dropped, even "c", which was.
  rerender('abxcd')
  expect(shown()).toBe('b of ab')
  // "b" is gone from place 1, and "d" now stands there.
  rerender('ad')
  expect(shown()).toBe('d of ad')
  act(() => result.current.restart())
  expect(shown()).toBe('a of a')
})

/*
 * Renders the page containers with faked insets and keyboard state, then checks the bottom
 * padding, the keyboard offset and the scrolling that result. A fake has to be in place before
 * `render`, because the components read it while they render.
 */
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet, Text } from 'react-native'
import * as keyboard from 'react-native-keyboard-controller'
import * as safeArea from 'react-native-safe-area-context'
import { Content } from './Content'
import { Footer } from './Footer'
import { Layout } from './Layout'

const setInset = (bottom: number, top = 0) =>
  jest.spyOn(safeArea, 'useSafeAreaInsets').mockReturnValue({ top, left: 0, right: 0, bottom })

const getPadding = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props.style).paddingBottom

// Without this an inset or a keyboard faked by one test would still hold in the next.
afterEach(() => jest.restoreAllMocks())

it.each([
  [0, 80, 68, 16],
  [34, 98, 102, 50],
])('with a bottom inset of %d a page keeps %d for the tab bar, %d for a floating footer', (...row) => {
  // From the first row to the second, the values for a floating footer and a paper footer grow by
  // the whole inset: 68 + 34 = 102 and 16 + 34 = 50. The one for the tab bar grows by 18, from 80
  // to 98.
  const [inset, tabBar, floating, footer] = row
  setInset(inset)
  render(
    <>
      <Content testID="tabs" hasTabBar />
      <Content testID="both" hasTabBar hasTransparentFooter />
      <Footer testID="footer" type="paper" />
      <Footer testID="low" safeBottom={false} />
    </>,
  )
  expect(['tabs', 'both', 'footer', 'low'].map(getPadding)).toEqual([tabBar, floating, footer, 16])
})

it('moves down with the keyboard', () => {
  setInset(34)
  jest
    .spyOn(keyboard, 'useKeyboardState')
    .mockImplementation((select) => select?.({ isVisible: true } as keyboard.IKeyboardState))
  render(<Footer testID="footer" />)
  // 16 and not 50: an open keyboard takes the inset of 34 out of the padding.
  expect(getPadding('footer')).toBe(16)
})

it.each([
  [false, 59 + 56],
  [true, 0],
])(
  'with a header of its own (%s) a screen tells the keyboard that it begins at %d',
  (customHeader, start) => {
    // The top inset of 59 is the first part of the expected 59 + 56; with a custom header the
    // offset is 0, inset included.
    setInset(34, 59)
    render(<Layout keyboard customHeader={customHeader} />)
    expect(screen.UNSAFE_getByProps({ behavior: 'padding' }).props.keyboardVerticalOffset).toBe(start)
  },
)

it('scrolls to its end when the keyboard opens, also with a reference of the caller', () => {
  const listen = jest.spyOn(keyboard.KeyboardEvents, 'addListener')
  const page = createRef<ScrollView>()
  render(
    <Content ref={page} scrollable keyboard>
      <Text>Form</Text>
    </Content>,
  )
  const scroll = jest.spyOn(page.current as ScrollView, 'scrollToEnd').mockReturnValue()
  // The handler is the second argument of the first subscription. Had nothing subscribed, `?.`
  // would skip the call and the expectation below would fail.
  act(() => listen.mock.calls[0]?.[1]({} as never))
  expect(scroll).toHaveBeenCalled()
})

/*
 * Renders `TabBar` with a mocked navigation and checks what a press emits and whether it then
 * navigates.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { TabBar } from './TabBar'

type Props = ComponentProps<typeof TabBar>

/**
 * Dashboard, at index 1, is the selected tab. `isCancelled` is what `emit` reports back as
 * `defaultPrevented`, as if a listener had stopped the press.
 */
const draw = (isCancelled = false) => {
  const navigation = { emit: jest.fn(() => ({ defaultPrevented: isCancelled })), navigate: jest.fn() }
  const routes = [
    { key: 'range-1', name: 'ETFRangeScreen' },
    { key: 'dashboard-1', name: 'DashboardScreen' },
  ]
  const descriptors = {
    'range-1': { options: { tabBarLabel: 'ETFRange', tabBarAccessibilityLabel: 'ETF range' } },
    'dashboard-1': { options: { tabBarLabel: 'Dashboard', tabBarAccessibilityLabel: 'Dashboard' } },
  }
  // The cast is needed because the routes, descriptors and navigation hold just the parts that the
  // bar reads.
  const props = { state: { index: 1, routes }, descriptors, navigation } as unknown as Props
  render(<TabBar {...props} />)
  return navigation
}

/**
 * The bar asks for the role `tab`, but `Touchable` turns that into `button` on iOS, so buttons are
 * looked for here.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

it('opens another tab unless a listener cancels the press', () => {
  const navigation = draw()
  press('ETF range')
  expect(navigation.emit).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'tabPress', target: 'range-1' }),
  )
  expect(navigation.navigate).toHaveBeenCalledWith('ETFRangeScreen')

  // `screen` now stands for this second render, so the next press reaches the cancelling
  // navigation.
  const cancelled = draw(true)
  press('ETF range')
  expect(cancelled.navigate).not.toHaveBeenCalled()
})

it('tells the selected tab of its press and stays', () => {
  const navigation = draw()
  expect(screen.getByRole('button', { name: 'Dashboard' })).toBeSelected()
  press('Dashboard')
  expect(navigation.emit).toHaveBeenCalledWith(expect.objectContaining({ target: 'dashboard-1' }))
  expect(navigation.navigate).not.toHaveBeenCalled()
})

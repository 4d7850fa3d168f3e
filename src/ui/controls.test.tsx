/*
 * Checks small controls by what a user or a screen reader gets from them: role, state, colour,
 * width and margin. Apart from the selection state, which is a plain function, the controls are
 * rendered and then pressed or read.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { LightColors } from '@/theme'
import { PercentageBar } from './PercentageBar'
import { getSelectionState } from './selectionState'
import { Tab } from './Tab'
import { Toggle } from './Toggle'
import { Touchable } from './Touchable'
import { UnorderedTypography } from './UnorderedTypography'

// The rows combine flags to fix their rank: disabled beats error, error beats checked, and checked
// beats pressed. A disabled box still tells checked from unchecked, but no longer shows its error.
it.each([
  [{ disabled: true, checked: true, isError: true }, 'activeDisabled'],
  [{ disabled: true, pressed: true }, 'defaultDisabled'],
  [{ isError: true, checked: true }, 'error'],
  [{ checked: true, pressed: true }, 'active'],
  [{ pressed: true }, 'pressed'],
  [{}, 'default'],
])('draws a check box that is %j as %s', (props, state) => {
  expect(getSelectionState(props)).toBe(state)
})

it('leaves it to its owner to move a toggle', () => {
  const onToggle = jest.fn()
  render(<Toggle accessibilityLabel="AutoInvest" onToggle={onToggle} />)
  const toggle = screen.getByRole('switch', { name: 'AutoInvest' })
  fireEvent.press(toggle)
  expect(onToggle).toHaveBeenCalledTimes(1)
  // No checked state was passed in, so the press is reported once and the switch stays as it was.
  expect(toggle).not.toBeChecked()
})

it('ignores a press on a disabled tab, and shows it as active all the same', () => {
  const onPress = jest.fn()
  render(<Tab title="Sell" active disabled onPress={onPress} />)
  fireEvent.press(screen.getByRole('button', { name: 'Sell' }))
  expect(onPress).not.toHaveBeenCalled()
  expect(screen.getByText('Sell')).toHaveStyle({ color: LightColors.contentOnBackground })
})

// The role passed in is looked up as "button" here, and the selected state has to survive that
// change.
it.each(['tab', 'menuitem'] as const)('an iPhone, which has no role "%s", calls it a button', (role) => {
  render(
    <Touchable accessibilityRole={role} accessibilityLabel="Sell" accessibilityState={{ selected: true }} />,
  )
  expect(screen.getByRole('button', { name: 'Sell' })).toBeSelected()
})

// A share above 100 is cut to the full width and a fraction is kept unrounded. Zero and NaN must
// give no width at all.
it.each([
  [0.5, '0.5%'],
  [130, '100%'],
  [0, undefined],
  [Number.NaN, undefined],
])('fills %s percent of a bar', (value, width) => {
  const bar = render(<PercentageBar value={value} color="red" />).toJSON()
  // `toJSON` may return null, one node or an array. The fill is the first child of a single node.
  const fill = bar && !Array.isArray(bar) ? bar.children?.[0] : undefined
  expect(typeof fill === 'object' ? fill.props.style.width : undefined).toBe(width)
})

// Both rows pass a margin of 20: size 16 keeps it, while size 18 ends up with 16.
it.each([
  [16, 20],
  [18, 16],
])('indents a list line of size %s by %s', (size, marginLeft) => {
  render(
    <UnorderedTypography size={size} textStyle={{ marginLeft: 20 }}>
      line
    </UnorderedTypography>,
  )
  expect(screen.getByText('line')).toHaveStyle({ marginLeft })
})

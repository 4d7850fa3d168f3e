import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { DarkColors } from './colors/DarkColors'
import { LightColors } from './colors/LightColors'
import type { Look, Theme } from './ThemeContext'
import { DarkTheme, LightTheme, ThemeContext } from './ThemeContext'
import { getLineHeight } from './typography/getLineHeight'
import { Typography } from './typography/Typography'
import { useStyleSheet } from './useTheme'

it('has the same colours in both looks', () => {
  expect(Object.keys(DarkColors)).toEqual(Object.keys(LightColors))
})

it.each([
  [14, 'small', 16],
  [14, 'medium', 22],
  [54, 'medium', 80],
  [28, 'small', 42],
  [15, undefined, 22.5],
] as const)('gives a text of size %s a %s line height of %s', (size, name, expected) => {
  expect(getLineHeight(size, name)).toBe(expected)
})

const creator = ({ colors }: Theme) => ({ text: { color: colors.background } })

const Sample = ({ look }: { look?: Look }) => <Text style={useStyleSheet(creator, look).text}>sample</Text>

it.each([
  ['dark', DarkTheme, undefined, DarkColors],
  ['light, forced', DarkTheme, 'light', LightColors],
  ['dark, forced', LightTheme, 'dark', DarkColors],
] as const)('builds %s styles', (_, theme, look, colors) => {
  render(
    <ThemeContext value={{ theme, setTheme: () => {} }}>
      <Sample look={look} />
    </ThemeContext>,
  )
  expect(screen.getByText('sample')).toHaveStyle({ color: colors.background })
})

it('draws the light look outside its provider', () => {
  render(<Sample />)
  expect(screen.getByText('sample')).toHaveStyle({ color: LightColors.background })
})

it("lets a caller's style win over the text's own", () => {
  render(<Typography style={{ color: 'red', lineHeight: 99 }}>styled</Typography>)
  expect(screen.getByText('styled')).toHaveStyle({
    color: 'red',
    lineHeight: 99,
    fontSize: 16,
    fontFamily: 'Roboto_400Regular',
  })
})

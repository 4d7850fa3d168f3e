/*
 * Draws the tab bar icons and the back button. Tab icons are made one by one on first read and
 * come as an active and an inactive version, each with its colour beside the drawing; the back
 * button is drawn as soon as navigation is called.
 */
import type { Theme } from '../ThemeContext'
import type { IconPaths } from './icons/icon'
import { iconPen } from './icons/icon'
import { lazily } from './lazily'
import { box, circle } from './paths'

const icon = iconPen(24, 1.75)

const tiles = `${box(3.5, 3.5, 7.25, 9.5, 2)}${box(13.25, 11, 7.25, 9.5, 2)}`
const smallTiles = `${box(13.25, 3.5, 7.25, 4.75, 2)}${box(3.5, 15.75, 7.25, 4.75, 2)}`
/**
 * The bars start at 12, 7.5 and 3.5 and end together at 20.5, for example 12 + 8.5.
 */
const bars = `${box(3.5, 12, 4.25, 8.5, 1.5)}${box(9.875, 7.5, 4.25, 13, 1.5)}${box(16.25, 3.5, 4.25, 17, 1.5)}`

const tab = ({ colors }: Theme, active: IconPaths, inactive: IconPaths) => ({
  active: { ...icon(active), color: colors.contentOnBackgroundPrimary },
  inactive: { ...icon(inactive), color: colors.contentOnBackgroundMinor },
})

export const navigation = (theme: Theme) => ({
  tabBar: lazily({
    dashboard: () =>
      tab(theme, { solid: tiles, line: tiles + smallTiles, soft: smallTiles }, { line: tiles + smallTiles }),
    etfrange: () => tab(theme, { solid: bars, line: bars }, { line: bars }),
    menu: () =>
      tab(
        theme,
        { line: 'M4 6.5h16M4 12h16M4 17.5h9', solid: circle(18.75, 17.5, 1.9) },
        { line: 'M4 6.5h16M4 12h16M4 17.5h9' },
      ),
  }),
  header: { backButton: icon({ line: 'M20 12H4.5M11 5.25L4.25 12 11 18.75' }) },
})

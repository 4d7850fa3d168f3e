/*
 * Draws the states of the checkbox and the radio button on a 24-unit canvas. Both pass their
 * outline to getEmptyStates for the four empty states and then add the two chosen ones, so they
 * offer the same six keys. Colours are written into the paths, so a tint has no effect on them.
 */
import { Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'

/**
 * An open line, so it is stroked and not filled.
 */
const tick = 'M7.25 12.4l3.2 3.2 6.3-7'

/**
 * With isSolid the mark is filled as well as stroked in markColor; without a mark, markColor and
 * isSolid do nothing.
 */
type Control = { fill?: string; edge?: string; mark?: string; markColor?: string; isSolid?: boolean }

/**
 * Without an edge the stroke takes the fill's colour, so a filled control keeps the outer size of
 * an outlined one: 18 + 1.75 = 19.75 for the checkbox.
 */
const control = (outline: string, { fill = 'none', edge, mark, markColor, isSolid }: Control) =>
  picture(
    24,
    24,
    <>
      <Path d={outline} fill={fill} stroke={edge ?? fill} strokeWidth={1.75} />
      {mark && (
        <Path
          d={mark}
          fill={isSolid ? markColor : 'none'}
          stroke={markColor}
          strokeWidth={2.25}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </>,
  )

/** The empty states, which both controls share. */
const getEmptyStates = (outline: string, { colors }: Theme) => ({
  defaultDisabled: control(outline, { fill: colors.minor, edge: colors.border }),
  default: control(outline, { edge: colors.contentOnBackgroundMinor }),
  pressed: control(outline, { fill: colors.primarySurface10, edge: colors.contentOnBackgroundPrimary }),
  error: control(outline, { fill: colors.statusError10, edge: colors.statusError }),
})

export const checkbox = (theme: Theme) => {
  const { colors } = theme
  const outline = box(3, 3, 18, 18, 5)
  const checked = { mark: tick, markColor: colors.contentOnColorWhite }
  return {
    ...getEmptyStates(outline, theme),
    active: control(outline, { ...checked, fill: colors.primary }),
    activeDisabled: control(outline, { ...checked, fill: colors.primaryDisabled }),
  }
}

export const radioButton = (theme: Theme) => {
  const { colors } = theme
  const outline = circle(12, 12, 9)
  // Ring and dot share one colour. The stroke makes the dot larger than its path: 3.25 + 2.25 / 2
  // = 4.375, well inside the ring's inner edge at 9 - 0.875 = 8.125.
  const chosen = (color: string) =>
    control(outline, { edge: color, mark: circle(12, 12, 3.25), markColor: color, isSolid: true })
  return {
    ...getEmptyStates(outline, theme),
    active: chosen(colors.primary),
    activeDisabled: chosen(colors.primaryDisabled),
  }
}

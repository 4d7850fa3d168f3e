/*
 * Draws the status icons that bring their own colours, one set for each look. The signs are bare
 * strokes around the point 0, 0; disc scales one to the wanted size and lays it on a filled
 * circle, while warning and spinner have shapes of their own. themedIcons takes the colours from a
 * theme and groups the icons by size, and lazily draws a size group as a whole when it is first
 * read. Loading the module therefore only sets up getters.
 */
import { Circle, G, Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { DarkTheme, LightTheme } from '../../ThemeContext'
import { lazily } from '../lazily'
import { picture } from '../PictureSource'
import { circle } from '../paths'

const check = 'M-4.4.3l3.1 3.1 5.8-6.5'
const cross = 'M-3.4-3.4l6.8 6.8M3.4-3.4l-6.8 6.8'
/**
 * The second stroke is only 0.1 long; the round caps that disc sets turn it into a dot.
 */
const bang = 'M0-4.9V.8M0 4.6v.1'
const hands = 'M0-5V0l3.4 2.2'

type Sign = { path: string; color: string; ink: string; halo?: string }

/** A sign on a filled disc; the large sizes stand in a halo. */
const disc = (size: number, { path, color, ink, halo }: Sign) => {
  const middle = size / 2
  // A halo fills the whole square, so the disc in front of it has to be smaller. At size 64 with a
  // halo the radius is 23.04, and the sign is scaled by 23.04 / 9.5, about 2.43, which makes its
  // stroke of 2 about 4.9 thick.
  const radius = halo ? size * 0.36 : size * 0.46
  return picture(
    size,
    size,
    <>
      {halo && <Circle cx={middle} cy={middle} r={middle} fill={halo} />}
      <Circle cx={middle} cy={middle} r={radius} fill={color} />
      <G transform={`translate(${middle} ${middle}) scale(${radius / 9.5})`}>
        <Path
          d={path}
          fill="none"
          stroke={ink}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </>,
  )
}

/**
 * Drawn on a grid of 32 and scaled as a whole: at size 48 the factor is 1.5, so the stroke of 2.6
 * becomes 3.9.
 */
const warning = (size: number, { colors }: Theme) =>
  picture(
    size,
    size,
    <G transform={`scale(${size / 32})`}>
      <Path
        d="M13.4 4.6a3 3 0 0 1 5.2 0l10.6 18.5a3 3 0 0 1-2.6 4.5H5.4a3 3 0 0 1-2.6-4.5Z"
        fill={colors.statusWarning}
      />
      <Path
        d="M16 11v7.5M16 22.8v.1"
        fill="none"
        stroke={colors.contentOnColorBlack}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </G>,
  )

/**
 * The quarter arc from 32, 6 to 58, 32 shares the ring's centre and radius, so it covers the ring
 * exactly.
 */
const spinner = ({ colors }: Theme) =>
  picture(
    64,
    64,
    <>
      <Path d={circle(32, 32, 26)} fill="none" stroke={colors.primarySurface25} strokeWidth={6} />
      <Path
        d="M32 6a26 26 0 0 1 26 26"
        fill="none"
        stroke={colors.primary}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </>,
  )

const themedIcons = (theme: Theme) => {
  const { colors } = theme
  const white = colors.contentOnColorWhite
  const success = { path: check, color: colors.statusSuccess, ink: white, halo: colors.statusSuccess25 }
  const stop = { path: cross, color: colors.statusError, ink: white, halo: colors.statusError25 }
  // Has no colour yet, so whoever spreads it must add one.
  const attention = { path: bang, ink: white }
  return lazily({
    16: () => ({
      successPrimary: disc(16, { path: check, color: colors.primary, ink: white }),
      successSecondary: disc(16, { path: check, color: colors.secondary, ink: white }),
      attentionOrange: disc(16, { ...attention, color: colors.statusWarning }),
    }),
    24: () => ({
      attentionGreen: disc(24, { ...attention, color: colors.secondary }),
      attentionOrange: disc(24, { ...attention, color: colors.statusWarning }),
      attentionWhite: disc(24, { path: bang, color: white, ink: colors.primaryBlue }),
      success: disc(24, { path: check, color: colors.statusSuccess, ink: white }),
    }),
    32: () => ({ warning: warning(32, theme) }),
    48: () => ({
      // The same in both looks.
      attentionGreen: disc(48, { ...attention, color: DarkTheme.colors.secondary }),
      warning: warning(48, theme),
      warningCirclePrimary: disc(48, { ...attention, color: colors.primary }),
    }),
    64: () => ({
      clockWait: disc(64, { path: hands, color: colors.primary, ink: white, halo: colors.primarySurface25 }),
      spinner: spinner(theme),
      stop: disc(64, stop),
      success: disc(64, success),
      warning: warning(64, theme),
    }),
    80: () => ({ stop: disc(80, stop), success: disc(80, success), warning: warning(80, theme) }),
  })
}

/** Icons of several colours, drawn as they are. */
export const IconsLight = themedIcons(LightTheme)
export const IconsDark = themedIcons(DarkTheme)

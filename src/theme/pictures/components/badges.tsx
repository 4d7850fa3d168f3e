/*
 * Builds small badges, tiles and marks for portfolios and securities from vector paths. The
 * security labels are drawn in "currentColor" with a colour stored beside the drawing, so a tint
 * given to PictureView replaces it. The tiles, the dashed line and the empty logo have theme
 * colours written into their paths, and a tint does not reach those. Functions that take a theme
 * give pictures that belong to that theme, so they have to run once for each look.
 */
import { Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import type { IconPaths } from '../icons/icon'
import { iconPen } from '../icons/icon'
import { icons64 } from '../icons/iconsLarge'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'

/**
 * Needs no theme, so one pen made at load serves the labels of both looks.
 */
const icon = iconPen(24, 1.75)

/** What an ETF is like, each in a colour of its own. */
export const securityLabels = ({ colors }: Theme) => {
  // The colour has to come after the spread: the pen's picture already holds a color key whose
  // value is undefined, and spreading it last would wipe the label's colour out.
  const label = (color: string, paths: IconPaths) => ({ ...icon(paths), color })
  return {
    // Income stays in the fund and grows it.
    acc: label(colors.contentOnBackgroundPrimary, {
      soft: circle(12, 15, 6),
      line: `${circle(12, 15, 6)}M12 12.5v5M9.5 15h5M12 2v4.25M9.5 4.25L12 6.5l2.5-2.25`,
    }),
    // Income is paid out.
    dist: label(colors.secondary, {
      soft: circle(12, 15, 6),
      line: `${circle(12, 15, 6)}M9.5 15h5M12 6.25V2M9.5 4L12 1.75 14.5 4M19.5 9.5l2-2M19.25 7.25h2.5v2.5M4.5 9.5l-2-2M4.75 7.25h-2.5v2.5`,
    }),
    esg: label(colors.darkGreen, {
      soft: 'M5.5 18.5C2 11 7.5 4 20.5 3.5 21 16.5 14 22 5.5 18.5Z',
      line: 'M5.5 18.5C2 11 7.5 4 20.5 3.5 21 16.5 14 22 5.5 18.5ZM3 21C6 16 10 12 15 9',
    }),
    // An umbrella: the ETF is hedged against currency swings.
    hedged: label(colors.accentTextDefault, {
      soft: 'M2.75 12.5a9.25 9.25 0 0 1 18.5 0Z',
      line: 'M2.75 12.5a9.25 9.25 0 0 1 18.5 0ZM12 12.5v6.25a2.25 2.25 0 0 1-4.5 0M12 3.25V2',
    }),
    ter: label(colors.contentOnBackgroundPrimary, {
      soft: circle(12, 12, 9.25),
      line: `${circle(12, 12, 9.25)}M15.5 8.5l-7 7`,
      solid: `${circle(8.9, 9, 1.5)}${circle(15.1, 15, 1.5)}`,
    }),
  }
}

/**
 * The box leaves a margin of one unit: it runs from 1 to 1 + 22 = 23 on a canvas of 24. The mark
 * is an open line and needs fill "none", because SVG would otherwise fill the area it encloses
 * with black. The dot is filled and has no stroke.
 */
const tile = (color: string, ink: string, mark: string, dot: string) =>
  picture(
    24,
    24,
    <>
      <Path d={box(1, 1, 22, 22, 7)} fill={color} />
      <Path d={mark} fill="none" stroke={ink} strokeWidth={2} strokeLinecap="round" />
      <Path d={dot} fill={ink} />
    </>,
  )

/** Who looks after a portfolio: the client or the house. */
export const portfolioType = ({ colors }: Theme) => ({
  diy: tile(
    colors.diyPortfolio,
    colors.contentOnColorWhite,
    'M6.5 18a5.5 5.5 0 0 1 11 0',
    circle(12, 8.25, 3),
  ),
  managed: tile(
    colors.managedPortfolio,
    colors.contentOnColorWhite,
    'M7 6.25v6.5a5 5 0 0 0 10 0',
    circle(12, 11.5, 2.25),
  ),
})

/**
 * Hands on the very objects of the 64 set, not copies. They carry no colour, so they show the tint
 * or the theme's text colour.
 */
export const digitKeyboard = () => ({ face: icons64.face, fingerprint: icons64.fingerprint })

/**
 * The round caps add half the stroke width to both ends of a dash: the one from 1.5 to 4.5 covers
 * 0.5 to 5.5. The last one ends at 23.5, still inside the width of 24.
 */
export const chart = ({ colors }: Theme) => ({
  dashed: picture(
    24,
    4,
    <Path
      d="M1.5 2h3M10.5 2h3M19.5 2h3"
      fill="none"
      stroke={colors.contributions}
      strokeWidth={2}
      strokeLinecap="round"
    />,
  ),
})

/** Stands where a provider's logo is missing. */
export const emptyLogo = ({ colors }: Theme) => ({
  emptyLogo: picture(
    48,
    48,
    <>
      <Path d={circle(24, 24, 24)} fill={colors.smoke} />
      <Path
        d="M13 31.5l7.5-9 6 5.5 8.5-12M29 16h6v6"
        fill="none"
        stroke={colors.exceptional}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>,
  ),
})

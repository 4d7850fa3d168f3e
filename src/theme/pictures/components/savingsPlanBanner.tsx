/*
 * Draws a cross and two 96-unit pictures for the savings plan banner. It fills an Inks set of its
 * own from the theme and hands it to the shared Sketch and Coin, but paints no Ground, so the
 * surface behind shows through. The cross is drawn in "currentColor" and can be tinted; the two
 * pictures use the inks.
 */
import { Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { iconPen } from '../icons/icon'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'
import type { Inks } from '../scenery'
import { Coin, Sketch } from '../scenery'

export const savingsPlanBanner = ({ colors }: Theme) => {
  // White paper and dark outlines, because the pictures are shown on blue, on violet and on a card.
  const inks: Inks = {
    line: colors.primaryBlue,
    paper: colors.contentOnColorWhite,
    wash: colors.contentOnColorWhite,
    shade: colors.good,
    main: colors.primarySurface85,
    coin: colors.outstandingDefault,
    leaf: colors.secondary,
  }
  // The bars run from the bottom up, so that each covers the top edge of the one below: they are
  // 12 tall but 10 apart, and the bar at 62 reaches to 74, over the one at 72. The test for 62
  // shades the middle bar. In the second picture the coin comes last, because it covers the
  // calendar's lower right corner.
  return {
    cross: {
      ...iconPen(16, 1.75)({ line: 'M4 4l8 8M12 4l-8 8' }),
      color: colors.contentOnColorWhite,
    },
    lumpSum: picture(
      96,
      96,
      <>
        <Sketch inks={inks}>
          {[72, 62, 52].map((y) => (
            <Path key={y} d={box(12, y, 50, 12, 6)} fill={y === 62 ? inks.shade : inks.paper} />
          ))}
        </Sketch>
        <Coin inks={inks} x={62} y={30} r={22} />
        <Sketch inks={inks}>
          <Path d="M20 16v24M11 31l9 9 9-9" stroke={inks.coin} strokeWidth={5} />
        </Sketch>
      </>,
    ),
    savingsPlan: picture(
      96,
      96,
      <>
        <Sketch inks={inks}>
          <Path d={box(10, 16, 66, 64, 10)} fill={inks.paper} />
          <Path d="M10 35V26a10 10 0 0 1 10-10h46a10 10 0 0 1 10 10v9Z" fill={inks.main} />
          <Path d="M26 10v12M60 10v12" />
          <Path
            d={`${circle(25, 48, 3)}${circle(43, 48, 3)}${circle(61, 48, 3)}${circle(25, 64, 3)}`}
            fill={inks.shade}
            strokeWidth={2}
          />
        </Sketch>
        <Coin inks={inks} x={66} y={70} r={20} />
      </>,
    ),
  }
}

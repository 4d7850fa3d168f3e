/*
 * Draws three pictures of 132 by 132 units in the inks of the given theme. In each of them Ground
 * is painted first and one Sketch holds the shapes above it, where later shapes cover earlier
 * ones. The colours come from the inks, except for the white text lines of the last picture, which
 * read the theme directly.
 */
import { Circle, Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { picture } from '../PictureSource'
import { box } from '../paths'
import { Ground, getInks, Sketch } from '../scenery'

/**
 * Drawn around the origin, from -6.8 to 6.8 across and from -7 to 6 down, so that a translate puts
 * its middle on the chosen point.
 */
const star = 'M0-7l2.1 4.3 4.7.7-3.4 3.3.8 4.7L0 3.8l-4.2 2.2.8-4.7L-6.8-2l4.7-.7Z'

/**
 * The hand's straight edge lies at x 50, where the cuff ends: 28 + 22 = 50. Move one and the other
 * has to follow.
 */
export const review = (theme: Theme) => {
  // The five stars sit 19 units apart around the middle, (28 + 104) / 2 = 66. Scaled, a star is
  // 13.6 × 1.05, about 14.3 wide, which leaves a gap. Translate stands before scale so that the
  // position itself is not scaled; the other way round, 104 would land at 109.2.
  const inks = getInks(theme)
  return {
    thumbsUp: picture(
      132,
      132,
      <>
        <Ground inks={inks} />
        <Sketch inks={inks}>
          <Path
            d="M50 62l17-32c1.2-2.3 3.3-3 5.6-2.4 5.8 1.5 8.6 6.5 7.3 12.3L77 54h19c6 0 10 5 8.8 10.8l-6.3 29.5c-1 5-5 8.2-10 8.2H50Z"
            fill={inks.coin}
          />
          <Path d={box(28, 58, 22, 48, 6)} fill={inks.main} />
          <Path d="M26 34l-6-5M36 24l-3-8M108 34l6-5M98 24l3-8" />
        </Sketch>
      </>,
    ),
    trustPilot: picture(
      132,
      132,
      <>
        <Ground inks={inks} />
        <Sketch inks={inks}>
          <Path
            d="M22 32h88a10 10 0 0 1 10 10v40a10 10 0 0 1-10 10H68L50 108V92H22a10 10 0 0 1-10-10V42a10 10 0 0 1 10-10Z"
            fill={inks.paper}
          />
          <Path d="M32 76h44" />
          {[28, 47, 66, 85, 104].map((x) => (
            <Path
              key={x}
              d={star}
              transform={`translate(${x} 55) scale(1.05)`}
              fill={inks.leaf}
              stroke={inks.leaf}
              strokeWidth={1.5}
            />
          ))}
        </Sketch>
      </>,
    ),
    zendesk: picture(
      132,
      132,
      <>
        <Ground inks={inks} />
        <Sketch inks={inks}>
          <Path
            d="M34 18h50a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12H52L38 80V68h-4a12 12 0 0 1-12-12V30a12 12 0 0 1 12-12Z"
            fill={inks.paper}
          />
          <Circle cx={49} cy={38} r={1.5} fill={inks.line} />
          <Circle cx={69} cy={38} r={1.5} fill={inks.line} />
          <Path d="M47 49c3.5 4.5 7.5 6.5 12 6.5S67.5 53.5 71 49" />
          <Path
            d="M64 76h36a11 11 0 0 1 11 11v12a11 11 0 0 1-11 11v10l-12-10H64a11 11 0 0 1-11-11V87a11 11 0 0 1 11-11Z"
            fill={inks.main}
          />
          <Path d="M68 88h28M68 98h17" stroke={theme.colors.contentOnColorWhite} />
        </Sketch>
      </>,
    ),
  }
}

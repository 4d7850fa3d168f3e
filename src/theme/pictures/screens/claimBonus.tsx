/*
 * Draws the four stages of a gift box as separate pictures that share one lid. The lid and the box
 * are both centred on the middle of the picture, so their ribbons meet. Within a picture the order
 * of the elements is the depth: what comes later covers what came before.
 */
import { Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { picture } from '../PictureSource'
import { box } from '../paths'
import type { Inks } from '../scenery'
import { Coin, getInks, Sketch } from '../scenery'

/**
 * Starts at the knot, so a translate puts the knot where it is wanted; the loops reach 34 to each
 * side and 30 upwards. A lid at y 82 thus needs room up to 52.
 */
const bow =
  'M0 0C-18 0-34-6-34-18c0-7 5-12 12-12C-10-30-3-15 0 0 3-15 10-30 22-30c7 0 12 5 12 12C34-6 18 0 0 0Z'

/** The lid with its bow; `y` is its upper edge. */
const Lid = ({ inks, x, y, width }: { inks: Inks; x: number; y: number; width: number }) => (
  <>
    <Path d={bow} transform={`translate(${x} ${y})`} fill={inks.coin} />
    <Path d={box(x - width / 2, y, width, 30, 7)} fill={inks.main} />
    <Path d={`M${x - 14} ${y}h28v30h-28Z`} fill={inks.coin} />
  </>
)

/**
 * Placed for the 343 by 226 picture. Strokes without a colour of their own take the line ink from
 * the surrounding Sketch.
 */
const Confetti = ({ inks }: { inks: Inks }) => (
  <>
    <Path d="M30 60l8 8M300 44l-8 8M62 24v10M262 92l10-3M48 108l-10 2M286 16l3 10" />
    <Path d="M84 52l6 5M244 28l-6 6M20 90h9M316 78h-9" stroke={inks.leaf} />
    <Path d="M110 18l4 8M222 60l8-3M310 112l-8-5M66 82l8-3" stroke={inks.coin} />
  </>
)

/** A present that opens: closed, being opened, its lid in the air, and the open box. */
export const claimBonus = (theme: Theme) => {
  const inks = getInks(theme)
  // A plain object, so asking for one stage draws all four. Lid and box overlap by 2 to hide the
  // seam: in the first picture the lid spans 82 to 112 and the box begins at 110. In the last one
  // the coins come after the back rim and before the front, which makes them stand inside the box.
  return {
    new: picture(
      343,
      226,
      <Sketch inks={inks} width={3.5}>
        <Path d="M58 212a114 12 0 0 0 228 0a114 12 0 0 0-228 0Z" fill={inks.wash} stroke="none" />
        <Confetti inks={inks} />
        <Path d="M92 110h159v88a14 14 0 0 1-14 14H106a14 14 0 0 1-14-14Z" fill={inks.paper} />
        <Path d="M92 110h159v14H92Z" fill={inks.shade} stroke="none" />
        <Path d="M157.5 110h28v102h-28Z" fill={inks.coin} />
        <Lid inks={inks} x={171.5} y={82} width={180} />
      </Sketch>,
    ),
    claiming: picture(
      311,
      105,
      <Sketch inks={inks} width={3.5}>
        <Path d="M76 66h159v60H76Z" fill={inks.paper} />
        <Path d="M141.5 66h28v60h-28Z" fill={inks.coin} />
        <Lid inks={inks} x={155.5} y={38} width={180} />
        <Path d="M50 34l-10-8M261 34l10-8M44 56H30M267 56h14" />
      </Sketch>,
    ),
    boxUp: picture(
      311,
      130,
      <>
        <Sketch inks={inks} width={3.5} at="rotate(-9 155.5 60)">
          <Lid inks={inks} x={155.5} y={46} width={180} />
        </Sketch>
        <Coin inks={inks} x={104} y={108} r={12} />
        <Coin inks={inks} x={206} y={104} r={15} />
        <Coin inks={inks} x={156} y={112} r={13} />
        <Sketch inks={inks} width={3.5}>
          <Path d="M60 92l-12 8M254 86l12 8" />
          <Path d="M40 40l-9-5M276 36l9-5" stroke={inks.leaf} />
        </Sketch>
      </>,
    ),
    claimed: picture(
      311,
      65,
      <>
        <Sketch inks={inks} width={3.5}>
          <Path d="M76 16l16-12h127l16 12Z" fill={inks.shade} />
        </Sketch>
        <Coin inks={inks} x={130} y={14} r={11} />
        <Coin inks={inks} x={182} y={14} r={11} />
        <Coin inks={inks} x={156} y={13} r={11} />
        <Sketch inks={inks} width={3.5}>
          <Path d="M76 18h159v70H76Z" fill={inks.paper} />
          <Path d="M141.5 18h28v70h-28Z" fill={inks.coin} />
        </Sketch>
      </>,
    ),
  }
}

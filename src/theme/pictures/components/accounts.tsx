/*
 * Draws two account pictures on a canvas of 132 by 132 units out of the shared scenery parts. Both
 * take the fixed inksOnColor set and no theme, so the look of the app does not alter their
 * colours. The order of the elements is the order of painting: what comes later covers what came
 * before, which is why the outlines are spread over more than one Sketch with the coins between
 * them.
 */
import { Path } from 'react-native-svg'
import { picture } from '../PictureSource'
import { box } from '../paths'
import { Coin, Ground, inksOnColor, Sketch } from '../scenery'

/** A savings jar. */
export const isaSheet = () => {
  // The body of the jar is drawn twice with the same box: filled before the coins, then without a
  // fill of its own after them, so that its outline lies over the coins. Change both together. The
  // shaded part must end where the box does: 84 + 14 + 18 = 116, and 40 + 76 = 116.
  const inks = inksOnColor
  return {
    isa: picture(
      132,
      132,
      <>
        <Ground inks={inks} />
        <Sketch inks={inks}>
          <Path d={box(32, 40, 68, 76, 18)} fill={inks.paper} />
          <Path d="M32 84h68v14a18 18 0 0 1-18 18H50a18 18 0 0 1-18-18Z" fill={inks.shade} stroke="none" />
        </Sketch>
        <Coin inks={inks} x={50} y={100} r={11} />
        <Coin inks={inks} x={82} y={100} r={11} />
        <Coin inks={inks} x={66} y={94} r={11} />
        <Coin inks={inks} x={66} y={15} r={10} />
        <Sketch inks={inks}>
          <Path d={box(32, 40, 68, 76, 18)} />
          <Path d={box(37, 31, 58, 11, 5)} fill={inks.main} />
          <Path
            d="M49 54v18M72 56.5c-1.4-1.7-3.4-2.5-5.8-2.5-3.2 0-5.3 1.7-5.3 4.3 0 6 11.8 2.8 11.8 9 0 2.9-2.4 4.7-5.9 4.7-2.7 0-5-1-6.7-2.9M79.5 72l6-18h1l6 18M81.8 66h8.4"
            strokeWidth={3.5}
          />
        </Sketch>
      </>,
    ),
  }
}

/** A tree that has had time to grow. */
export const sippSheet = () => {
  // The pot must follow the tree. The trunk starts at y 94, below the rim at 92, and the pot's
  // fill hides that end. The pot reaches down to 92 + 21 + 5.4 = 118.4, so it stands on the
  // closing line at 118.5.
  const inks = inksOnColor
  return {
    sipp: picture(
      132,
      132,
      <>
        <Ground inks={inks} />
        <Sketch inks={inks}>
          <Path
            d="M66 14c12 0 20 8 20.5 18 9 2 15 9 15 18 0 11-9 19-20 19H50c-11 0-20-8-20-19 0-9 6-16 15-18C45.5 22 54 14 66 14Z"
            fill={inks.leaf}
          />
          <Path d="M66 94V46M66 66l13-11M66 58l-11-9" />
        </Sketch>
        <Coin inks={inks} x={47} y={46} r={8.5} />
        <Coin inks={inks} x={85} y={50} r={8.5} />
        <Coin inks={inks} x={66} y={32} r={8.5} />
        <Sketch inks={inks}>
          <Path d="M38 92h56l-5 21a7 7 0 0 1-6.8 5.4H49.8A7 7 0 0 1 43 113Z" fill={inks.paper} />
          <Path
            d="M56 100.5c-.8-.9-1.9-1.4-3.2-1.4-1.7 0-2.8.9-2.8 2.3 0 3.2 6.3 1.5 6.3 4.8 0 1.5-1.3 2.5-3.2 2.5-1.4 0-2.7-.6-3.6-1.6M61.5 99.1v9.6M67 108.7v-9.6h2.8a2.8 2.8 0 0 1 0 5.6H67M77 108.7v-9.6h2.8a2.8 2.8 0 0 1 0 5.6H77"
            strokeWidth={2.2}
          />
          <Path d="M24 118.5h84" />
        </Sketch>
      </>,
    ),
  }
}

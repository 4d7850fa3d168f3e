/*
 * Draws the pictures about money: ways to pay in, a savings plan, a portfolio chart and a bank
 * statement. Each function picks its inks first and returns a plain object, so a call draws
 * everything in that object. Coins stand outside the Sketch groups because Coin brings its own
 * pen.
 */
import { Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'
import { Coin, getInks, inksOnColor, Phone, Sketch } from '../scenery'

const bank = 'M3 26L24 12l21 14Z'
/**
 * Columns and ground line end at x 42 and 45, like the roof, which leaves the right side of the 72
 * wide picture to the bolt or the pencil.
 */
const columns = 'M9 32v14M18.5 32v14M29.5 32v14M39 32v14M3 53h42'

/** Ways to pay in. */
export const addFunds = (theme: Theme) => {
  const inks = getInks(theme)
  return {
    instantBankTransfer: picture(
      72,
      72,
      <Sketch inks={inks}>
        <Path d={bank} fill={inks.shade} />
        <Path d={columns} />
        <Path d="M55 22L42.5 44H53l-3.5 20L67 39.5H56L60.5 22Z" fill={inks.coin} />
      </Sketch>,
    ),
    manualBankTransfer: picture(
      72,
      72,
      <Sketch inks={inks}>
        <Path d={bank} fill={inks.shade} />
        <Path d={columns} />
        <Path
          d="M40 64l2-9.5L60 36.5a4.6 4.6 0 0 1 6.5 0l1 1a4.6 4.6 0 0 1 0 6.5L49.5 62Z"
          fill={inks.coin}
        />
        <Path d="M56 40.5l7.5 7.5" />
      </Sketch>,
    ),
    recurringPayment: picture(
      72,
      72,
      <>
        <Sketch inks={inks}>
          <Path d="M62.5 31A27 27 0 0 0 13 22.5M62.5 31l5-8M62.5 31l-8.5-4M9.5 41A27 27 0 0 0 59 49.5M9.5 41l-5 8M9.5 41l8.5 4" />
        </Sketch>
        <Coin inks={inks} x={36} y={36} r={15} />
      </>,
    ),
  }
}

/** A month of payments, as wide as the screen. */
export const savingsPlan = () => {
  // For a coloured sheet, so the inks don't follow the theme and the function takes none.
  const inks = inksOnColor
  // Five columns in two rows give ten dots, later joined into one path. The columns centre on 120,
  // the middle of the calendar page; the large coin is drawn afterwards and covers the dot at 152,
  // 84.
  const days = [88, 104, 120, 136, 152].flatMap((x) => [circle(x, 68, 3), circle(x, 84, 3)])
  return {
    icon: picture(
      240,
      132,
      <>
        <Path d={box(6, 34, 228, 84, 42)} fill={inks.wash} />
        <Sketch inks={inks}>
          <Path d="M26 76h42M172 76h42M56 66l12 10-12 10M202 66l12 10-12 10" />
          <Path d={box(72, 24, 96, 88, 14)} fill={inks.paper} />
          <Path d="M72 52V38a14 14 0 0 1 14-14h68a14 14 0 0 1 14 14v14Z" fill={inks.main} />
          <Path d="M96 16v16M144 16v16" />
          <Path d={days.join('')} fill={inks.shade} strokeWidth={2} />
        </Sketch>
        <Coin inks={inks} x={158} y={100} r={20} />
        <Coin inks={inks} x={28} y={76} r={13} />
      </>,
    ),
  }
}

export const diy = (theme: Theme) => {
  const inks = getInks(theme)
  // The pie is three quarters of a circle around 46, 58 with radius 36. The missing quarter is
  // drawn around 56, 48 with radius 38, so it appears pulled out by 10 to the right and 10
  // upwards.
  return {
    // A pie chart, for the card that offers to share a portfolio's outline.
    chart: picture(
      100,
      107,
      <>
        <Sketch inks={inks}>
          <Path d="M46 22a36 36 0 1 0 36 36H46Z" fill={inks.shade} />
          <Path d="M46 58L22 84.5M46 58L14.5 40" />
          <Path d="M46 58l31.2 18A36 36 0 0 0 82 58Z" fill={inks.leaf} />
          <Path d="M56 10a38 38 0 0 1 38 38H60a4 4 0 0 1-4-4Z" fill={inks.main} />
        </Sketch>
        <Coin inks={inks} x={80} y={90} r={13} />
      </>,
    ),
  }
}

/** A statement on a phone. */
export const bankStatement = (theme: Theme) => {
  const inks = getInks(theme)
  return {
    phone: picture(
      72,
      72,
      <Sketch inks={inks} width={2.5}>
        <Phone inks={inks} x={17} y={4} width={38} height={64} />
        <Path d="M26 26l10-6.5L46 26ZM29 30v6M36 30v6M43 30v6M26 40h20" fill={inks.shade} />
        <Path d="M26 49h12M26 56.5h8M45 49h1M45 56.5h1" />
      </Sketch>,
    ),
  }
}

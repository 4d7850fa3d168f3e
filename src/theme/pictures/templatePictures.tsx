/*
 * Draws the larger pictures that don't depend on the theme, with colours from LightColors and the
 * shared inks. Some functions return a finished picture and are handed to lazily directly, so
 * their names are also the keys that callers read. The others return bare elements, and the table
 * at the end wraps them in a picture of the right size. The outer levels of that table are plain
 * objects and the innermost ones are lazy, so loading the module draws none of them.
 */
import type { ReactElement } from 'react'
import { Circle, Path, Rect } from 'react-native-svg'
import { LightColors } from '../colors/LightColors'
import { lazily } from './lazily'
import { picture } from './PictureSource'
import { box, circle } from './paths'
import { Coin, Phone, Seal, Sketch, sharedInks, signs } from './scenery'

const inks = sharedInks
const white = LightColors.contentOnColorWhite

/**
 * Painted from back to front: sky, sun, far hills, near hills, trees. The curves of the far hills
 * are 76, 70, 84 and 113 wide, which adds up to the full 343; a change to one needs a change to
 * another. The crowns come after the trunks and hide their upper ends: the left trunk reaches up
 * to 97, and its crown goes down to 100.
 */
const selfSelectedBanner = () =>
  picture(
    343,
    160,
    <>
      <Rect width={343} height={160} fill={LightColors.selfSelectedPortfolio} />
      <Circle cx={78} cy={58} r={27} fill={LightColors.outstandingDefault} />
      <Path
        d="M0 160V104c26-16 50-20 76-8 24 11 44 12 70 2 30-12 58-8 84 10 22 15 46 26 113 30v22Z"
        fill={LightColors.primarySurface85}
      />
      <Path
        d="M0 160v-30c30-14 58-14 88-2 28 11 54 10 82 4 34-8 60 2 84 14 12 6 26 11 46 14Z"
        fill={LightColors.primaryBlue}
      />
      <Path
        d="M30 131V97M30 112l10-8M30 119l-9-7M118 133v-26M118 119l8-6"
        stroke={white}
        strokeWidth={3}
        strokeLinecap="round"
        fill="none"
      />
      <Path d={`${circle(30, 90, 10)}${circle(118, 101, 8)}`} fill={LightColors.secondary} />
    </>,
  )

/**
 * Shoulders, collar and tie come before the head, and the hair comes last because it lies on the
 * face. The tie starts at 32, 46, exactly where the collar has its lower tip.
 */
const managedPortfolio = () =>
  picture(
    64,
    64,
    <>
      <Circle cx={32} cy={32} r={32} fill={inks.wash} />
      <Sketch inks={inks} width={2.5}>
        <Path d="M11 57a21 21 0 0 1 42 0Z" fill={inks.main} />
        <Path d="M26 38l6 8 6-8-6-3Z" fill={inks.paper} />
        <Path d="M32 46l-2.5 10h5Z" fill={inks.coin} />
        <Circle cx={32} cy={23} r={11} fill={inks.paper} />
        <Path
          d="M21 22c1-8 6-11.5 11.5-11.5S42.5 14 43 21c-6 0-11-1.5-14-5-1.5 3-4 5.5-8 6Z"
          fill={inks.line}
        />
      </Sketch>
    </>,
  )

/**
 * Here x and y are the centre of the head. The shoulders begin at y + 30, 8 below the chin, and
 * end at y + 78. No stroke is set, so the figure has an outline only inside a Sketch.
 */
const person = (color: string, x: number, y: number) => (
  <>
    <Path d={`M${x - 38} ${y + 78}v-10a38 38 0 0 1 76 0v10Z`} fill={color} />
    <Circle cx={x} cy={y} r={22} fill={inks.paper} />
  </>
)

/**
 * Everything is arranged around 143.5, the middle of the 287 wide picture: the people stand 65.5
 * to either side, at 78 and 209. The present comes after them and covers their inner shoulders.
 * Its lid reaches down to 180 while the box begins at 176, so no gap shows between them, and the
 * bow is laid on top at the end.
 */
const referralHeader = (): ReactElement => (
  <>
    <Circle cx={143.5} cy={143.5} r={132} fill={LightColors.primarySurface85} />
    <Sketch inks={{ ...inks, line: LightColors.primaryBlue }} width={4}>
      {person(LightColors.accentSurfaceAction, 78, 124)}
      {person(inks.leaf, 209, 124)}
      <Path d="M70 128c4.5 5 11.5 5 16 0M201 128c4.5 5 11.5 5 16 0" />
      <Path
        d="M57 118c3-14 12-17 22-17s19 4 21 16c-17 2-28-1-34-7-1 4-4 7-9 8Z"
        fill={LightColors.primaryBlue}
      />
      <Path
        d="M188 133c-5-18 4-33 21-33s26 15 21 33c-2-8-4-14-9-19-9 4-18 5-25 4-4 4-6 9-8 15Z"
        fill={LightColors.primaryBlue}
      />
      <Path d={box(101, 176, 85, 58, 8)} fill={white} />
      <Path d="M136 176h15v58h-15Z" fill={inks.coin} />
      <Path d={box(95, 160, 97, 20, 6)} fill={inks.coin} />
      <Path
        d="M143.5 160c-13 0-24-4-24-13 0-5 4-9 9-9 8 0 13 11 15 22 2-11 7-22 15-22 5 0 9 4 9 9 0 9-11 13-24 13Z"
        fill={inks.coin}
      />
      <Path d="M143.5 62v20M118 70l8 16M169 70l-8 16" stroke={white} />
    </Sketch>
  </>
)

/**
 * The phones are mirrored around 125, with 22 free at each outer edge. Button and coin are centred
 * on their phone: 22 + 88 / 2 is 66, and 140 + 88 / 2 is 184. Coin divides its outline by the
 * scale it applies, so at radius 26 the width is about 1.44 times 2.08, which is 3 again, whatever
 * the coin's size.
 */
const referralContent = (): ReactElement => (
  <>
    <Circle cx={125} cy={122} r={112} fill={inks.wash} />
    <Sketch inks={inks} width={3.5}>
      <Phone inks={inks} x={22} y={40} width={88} height={166} />
      <Phone inks={inks} x={140} y={40} width={88} height={166} />
      <Path d="M92 24c18-16 48-16 66 0M158 24V11M158 24h-13" />
      <Path d={box(36, 150, 60, 18, 9)} fill={inks.main} />
      <Path d={box(154, 150, 60, 18, 9)} fill={inks.leaf} />
      <Path d="M48 182h36M166 182h36" />
    </Sketch>
    <Coin inks={inks} x={66} y={102} r={26} />
    <Coin inks={inks} x={184} y={102} r={26} />
  </>
)

/**
 * The second answer is first drawn empty like the other one, then painted over as chosen and
 * ticked. The slider works the same way: the whole track from 56 to 124, then the coloured part up
 * to 90, then the knob at 92, which covers the end of the coloured part. The pencil comes last and
 * lies on the sheet.
 */
const questionnaire = (): ReactElement => (
  <>
    <Path d={box(4, 24, 172, 126, 63)} fill={inks.wash} />
    <Sketch inks={inks}>
      <Path d={box(42, 18, 96, 130, 12)} fill={inks.paper} />
      <Path d={box(68, 8, 44, 20, 7)} fill={inks.main} />
      <Path d={`${circle(62, 52, 7)}${circle(62, 80, 7)}`} fill={inks.paper} />
      <Path d={circle(62, 80, 7)} fill={inks.coin} />
      <Path d="M80 52h40M80 80h40M56 124h68" />
      <Path d="M58.5 80l2.7 2.7 4.6-5" strokeWidth={2.5} />
      <Path d="M56 124h34" stroke={inks.leaf} strokeWidth={5} />
      <Path d="M62 106v.1M90 106v.1M118 106v.1" strokeWidth={4} />
      <Path d={circle(92, 124, 8)} fill={inks.leaf} />
      <Path d="M132 118l3-13 25-32a6 6 0 0 1 8.5-1l1 .8a6 6 0 0 1 1 8.5L145 113Z" fill={inks.coin} />
    </Sketch>
  </>
)

/**
 * Lettering as filled outlines, so it needs no font and no pen. The inner contours run the
 * opposite way to the outer ones, which keeps the holes in the letters open under the default fill
 * rule; a redrawn letter has to keep that direction.
 */
const vanguard = () =>
  picture(
    156,
    36,
    <Path
      d="M21.9 6.1 14.2 27H9.1L1.4 6.1H5.9L11.7 22.7L17.4 6.1ZM30.9 10.1Q32.8 10.1 34.2 10.9Q35.6 11.6 36.4 12.8V10.4H40.6V27H36.4V24.6Q35.6 25.7 34.2 26.5Q32.7 27.3 30.9 27.3Q28.8 27.3 27.1 26.2Q25.3 25.1 24.3 23.1Q23.3 21.2 23.3 18.6Q23.3 16.1 24.3 14.2Q25.3 12.2 27.1 11.2Q28.8 10.1 30.9 10.1ZM32 13.8Q30.8 13.8 29.8 14.4Q28.8 14.9 28.2 16Q27.6 17.1 27.6 18.6Q27.6 20.1 28.2 21.3Q28.8 22.4 29.8 23Q30.8 23.6 32 23.6Q33.2 23.6 34.2 23Q35.2 22.4 35.8 21.3Q36.4 20.2 36.4 18.7Q36.4 17.2 35.8 16.1Q35.2 15 34.2 14.4Q33.2 13.8 32 13.8ZM60.6 17.2V27H56.4V17.8Q56.4 15.8 55.4 14.8Q54.4 13.7 52.7 13.7Q51 13.7 49.9 14.8Q48.9 15.8 48.9 17.8V27H44.7V10.4H48.9V12.5Q49.8 11.4 51.1 10.8Q52.4 10.1 54 10.1Q56.9 10.1 58.8 12Q60.6 13.9 60.6 17.2ZM76.6 12.8V10.4H80.8V27.1Q80.8 29.4 79.9 31.2Q78.9 33.1 77.1 34.1Q75.2 35.2 72.6 35.2Q69 35.2 66.8 33.5Q64.5 31.9 64.2 29H68.4Q68.7 30.2 69.8 30.9Q70.9 31.5 72.5 31.5Q74.3 31.5 75.4 30.4Q76.6 29.3 76.6 27.1V24.5Q75.8 25.7 74.3 26.5Q72.9 27.3 71.1 27.3Q69 27.3 67.2 26.2Q65.5 25.1 64.5 23.1Q63.5 21.2 63.5 18.6Q63.5 16.1 64.5 14.2Q65.5 12.2 67.2 11.2Q69 10.1 71.1 10.1Q72.9 10.1 74.3 10.8Q75.8 11.6 76.6 12.8ZM72.2 13.8Q71 13.8 70 14.4Q69 14.9 68.4 16Q67.8 17.1 67.8 18.6Q67.8 20.1 68.4 21.3Q69 22.4 70 23Q71 23.6 72.2 23.6Q73.3 23.6 74.3 23Q75.4 22.4 76 21.3Q76.6 20.2 76.6 18.7Q76.6 17.2 76 16.1Q75.4 15 74.3 14.4Q73.3 13.8 72.2 13.8ZM100.6 10.4V27H96.4V24.9Q95.6 26 94.3 26.6Q93 27.2 91.4 27.2Q89.5 27.2 88 26.4Q86.5 25.6 85.6 24Q84.8 22.4 84.8 20.1V10.4H89V19.5Q89 21.5 90 22.6Q90.9 23.6 92.7 23.6Q94.4 23.6 95.4 22.6Q96.4 21.5 96.4 19.5V10.4ZM111.2 10.1Q113.1 10.1 114.5 10.9Q115.9 11.6 116.7 12.8V10.4H121V27H116.7V24.6Q115.9 25.7 114.5 26.5Q113.1 27.3 111.2 27.3Q109.1 27.3 107.4 26.2Q105.7 25.1 104.7 23.1Q103.7 21.2 103.7 18.6Q103.7 16.1 104.7 14.2Q105.7 12.2 107.4 11.2Q109.1 10.1 111.2 10.1ZM112.3 13.8Q111.2 13.8 110.2 14.4Q109.2 14.9 108.6 16Q108 17.1 108 18.6Q108 20.1 108.6 21.3Q109.2 22.4 110.2 23Q111.2 23.6 112.3 23.6Q113.5 23.6 114.5 23Q115.5 22.4 116.1 21.3Q116.7 20.2 116.7 18.7Q116.7 17.2 116.1 16.1Q115.5 15 114.5 14.4Q113.5 13.8 112.3 13.8ZM134.4 10.1V14.6H133.3Q131.3 14.6 130.3 15.5Q129.3 16.4 129.3 18.7V27H125.1V10.4H129.3V13Q130.1 11.6 131.4 10.9Q132.7 10.1 134.4 10.1ZM143.7 10.1Q145.4 10.1 146.8 10.8Q148.3 11.5 149.2 12.7V4.8H153.4V27H149.2V24.5Q148.4 25.8 147 26.5Q145.6 27.3 143.7 27.3Q141.6 27.3 139.9 26.2Q138.1 25.1 137.1 23.1Q136.1 21.2 136.1 18.6Q136.1 16.1 137.1 14.2Q138.1 12.2 139.9 11.2Q141.6 10.1 143.7 10.1ZM144.8 13.8Q143.6 13.8 142.6 14.4Q141.6 14.9 141 16Q140.4 17.1 140.4 18.6Q140.4 20.1 141 21.3Q141.6 22.4 142.6 23Q143.7 23.6 144.8 23.6Q146 23.6 147 23Q148 22.4 148.6 21.3Q149.2 20.2 149.2 18.7Q149.2 17.2 148.6 16.1Q148 15 147 14.4Q146 13.8 144.8 13.8Z"
      fill={LightColors.crimson}
    />,
  )

/**
 * The letter lies between the back of the envelope and its front, so the front hides the lower
 * part of the sheet. The Seal stays outside the Sketch because its disc sets no stroke and would
 * otherwise inherit an outline. Its radius of 18 scales the sign by 1.8.
 */
const envelope = (): ReactElement => (
  <>
    <Circle cx={90} cy={90} r={84} fill={inks.wash} />
    <Sketch inks={inks} width={3.5}>
      <Path d="M30 78l60-42 60 42v58a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10Z" fill={inks.main} />
      <Path d="M46 96V44a8 8 0 0 1 8-8h72a8 8 0 0 1 8 8v52l-44 26Z" fill={inks.paper} />
      <Path d="M64 56h52M64 70h52M64 84h30" />
      <Path d="M30 80l60 40 60-40v56a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10Z" fill={inks.shade} />
      <Path d="M33 142l39-34M147 142l-39-34" />
    </Sketch>
    <Seal x={140} y={48} r={18} color={inks.leaf} sign={signs.check} />
  </>
)

/**
 * The inner shield is 13 narrower on each side, 41 against 54, which leaves a coloured rim. The
 * shackle ends at 82 and the lock's body, drawn after it, begins at 80, so its open ends are
 * hidden.
 */
const safeAndSecure = (): ReactElement => (
  <>
    <Circle cx={90} cy={90} r={84} fill={inks.wash} />
    <Sketch inks={inks} width={3.5}>
      <Path d="M90 22l54 19v42c0 37-22 62-54 76-32-14-54-39-54-76V41Z" fill={inks.main} />
      <Path d="M90 36l41 14.5V83c0 28-16 47.5-41 60-25-12.5-41-32-41-60V50.5Z" fill={inks.paper} />
      <Path d="M76 82V70a14 14 0 0 1 28 0v12" strokeWidth={6} />
      <Path d={box(66, 80, 48, 38, 9)} fill={inks.coin} />
      <Path d="M90 101v6" strokeWidth={5} />
      <Circle cx={90} cy={97} r={3} fill={inks.line} />
    </Sketch>
  </>
)

/**
 * The speech bubble follows the phone and covers part of it. Its four dots are strokes 0.1 long
 * and 9 wide, which the round caps inherited from Sketch turn into discs. Phone sets no stroke
 * either and would lose its outline outside the Sketch.
 */
const textMessage = (): ReactElement => (
  <>
    <Circle cx={90} cy={90} r={84} fill={inks.wash} />
    <Sketch inks={inks} width={3.5}>
      <Phone inks={inks} x={34} y={22} width={74} height={136} />
      <Path d="M50 132h42M50 120h24" />
      <Path
        d="M74 50h72a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12H96L80 114v-14h-6a12 12 0 0 1-12-12V62a12 12 0 0 1 12-12Z"
        fill={inks.main}
      />
      <Path d="M80 75h.1M97 75h.1M114 75h.1M131 75h.1" stroke={white} strokeWidth={9} />
    </Sketch>
  </>
)

/** Pictures that are the same in both looks. */
export const TemplatePictures = {
  screens: {
    main: {
      portfolio: lazily({ selfSelectedBanner }),
      etfRange: lazily({ managedPortfolio }),
      referral: lazily({
        // The size belongs to the coordinates in the drawing: 287 is twice the centre of 143.5.
        header: () => picture(287, 287, referralHeader()),
        content: () => picture(250, 245, referralContent()),
      }),
    },
    flows: {
      questionnaire: lazily({ new: () => picture(180, 160, questionnaire()) }),
      sippTransfer: lazily({ vanguard }),
      twoFactor: lazily({
        // The three pictures of this group share a ground circle around 90, 90 with radius 84, so
        // a square of 180 leaves a margin of 6.
        envelope: () => picture(180, 180, envelope()),
        safeAndSecure: () => picture(180, 180, safeAndSecure()),
        textMessage: () => picture(180, 180, textMessage()),
      }),
    },
  },
}

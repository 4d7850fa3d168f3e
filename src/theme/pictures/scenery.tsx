import type { ReactNode } from 'react'
import { Circle, G, Path } from 'react-native-svg'
import { DarkColors } from '../colors/DarkColors'
import { LightColors } from '../colors/LightColors'
import type { Theme } from '../ThemeContext'
import { box, circle } from './paths'

/** What the larger pictures are drawn with: outlines of one pen, filled with few colours. */
export type Inks = {
  line: string
  paper: string
  /** Behind everything, faint. */
  wash: string
  /** Of surfaces that lie in the shade. */
  shade: string
  main: string
  coin: string
  leaf: string
}

export const getInks = ({ colors }: Theme): Inks => ({
  line: colors.contentOnBackgroundPrimary,
  paper: colors.cardBackground,
  wash: colors.primarySurface10,
  shade: colors.primarySurface25,
  main: colors.primary,
  coin: colors.outstandingDefault,
  leaf: colors.secondary,
})

/** For pictures that stay the same in both looks: they stand out from white and from black. */
export const sharedInks: Inks = {
  line: DarkColors.primary,
  paper: LightColors.background,
  wash: DarkColors.primarySurface25,
  shade: LightColors.good,
  main: DarkColors.primary,
  coin: LightColors.outstandingDefault,
  leaf: LightColors.secondary,
}

/** For pictures on a coloured sheet, which is as blue as the light look's lines. */
export const inksOnColor: Inks = {
  ...sharedInks,
  line: LightColors.primaryBlue,
  wash: LightColors.contentOnColorMuted,
  main: LightColors.primaryDisabled,
}

type SketchProps = { inks: Inks; width?: number; at?: string; children: ReactNode }

/** Children are outlined by the picture's pen; they say only what fills them. */
export const Sketch = ({ inks, width = 3, at, children }: SketchProps) => (
  <G
    transform={at}
    fill="none"
    stroke={inks.line}
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {children}
  </G>
)

/** The round ground that a picture stands on. */
export const Ground = ({ inks, size = 132 }: { inks: Inks; size?: number }) => (
  <Circle cx={size / 2} cy={size / 2} r={size * 0.47} fill={inks.wash} />
)

type PlacedProps = { inks: Inks; x: number; y: number; r: number }

export const Coin = ({ inks, x, y, r }: PlacedProps) => (
  <G transform={`translate(${x} ${y}) scale(${r / 12.5})`}>
    <Circle cx={0} cy={0} r={12.5} fill={inks.coin} stroke={inks.line} strokeWidth={(3 * 12.5) / r} />
    <Path
      d="M4-4.1C3.5-5.9 2.1-7 .3-7c-2.3 0-3.9 1.6-3.9 3.9C-3.6-.5-2 .5-2 2.9c0 1.6-.7 3-2 4.1h8.3M-4.5.75h6"
      fill="none"
      stroke={inks.line}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
)

type PhoneProps = { inks: Inks; x: number; y: number; width: number; height: number }

export const Phone = ({ inks, x, y, width, height }: PhoneProps) => (
  <>
    <Path d={box(x, y, width, height, width * 0.2)} fill={inks.paper} />
    <Path d={`M${x + width * 0.38} ${y + 7}h${width * 0.24}`} />
  </>
)

/** A disc with a sign, laid over the corner of a picture. */
export const Seal = ({
  x,
  y,
  r,
  color,
  sign,
}: {
  x: number
  y: number
  r: number
  color: string
  sign: string
}) => (
  <G transform={`translate(${x} ${y}) scale(${r / 10})`}>
    <Path d={circle(0, 0, 10)} fill={color} />
    <Path
      d={sign}
      fill="none"
      stroke={LightColors.contentOnColorWhite}
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
)

export const signs = { check: 'M-4.4.3l3.1 3.1 5.8-6.5', cross: 'M-3.4-3.4l6.8 6.8M3.4-3.4l-6.8 6.8' }

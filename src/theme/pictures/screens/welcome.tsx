/*
 * Draws the pictures of the welcome panel and of the pages that introduce the app. welcome has a
 * fixed palette of its own, put in the shape of Inks so that Sketch and Coin can work with it;
 * about takes its inks from the theme. Both return plain objects, so the first read of either
 * draws its whole group.
 */
import { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { LightColors } from '../../colors/LightColors'
import type { Theme } from '../../ThemeContext'
import { iconPen } from '../icons/icon'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'
import type { Inks } from '../scenery'
import { Coin, Ground, getInks, Sketch } from '../scenery'

/**
 * Three people side by side, joined into one path so that they share fill and outline; y is the
 * centre of the heads. The shoulders are half circles with their base at y + 23 and their top at y
 * + 11, which leaves 4.5 below a head of radius 6.5. With y 46 the base is at 69, inside the
 * picture's height of 74.
 */
const people = (y: number) =>
  [18, 45.5, 73].map((x) => `${circle(x, y, 6.5)}M${x - 12} ${y + 23}a12 12 0 0 1 24 0Z`).join('')

/** On the violet crowdfunding panel, the same in both looks. */
export const welcome = () => {
  const white = LightColors.contentOnColorWhite
  const inks: Inks = {
    line: LightColors.accentSurface10,
    paper: LightColors.accentSurface45,
    wash: LightColors.accentSurface25,
    shade: LightColors.accentSurfaceAction,
    main: LightColors.accentTextDefault,
    coin: LightColors.outstandingDefault,
    leaf: LightColors.secondary,
  }
  // The cube is a hexagon in the shade ink with the top and right faces painted over it, so what
  // stays visible of the hexagon is the left face. The coin above the people gets a copy of the
  // inks in which only the line differs.
  return {
    arrow: { ...iconPen(16, 1.5)({ line: 'M2.5 8h10.5M8.75 3.75L13 8l-4.25 4.25' }), color: white },
    croudcube: picture(
      91,
      74,
      <Sketch inks={inks} width={2.5}>
        <Path d="M45.5 6L73 20.5v32L45.5 68 18 52.5v-32Z" fill={inks.shade} />
        <Path d="M45.5 6L73 20.5 45.5 35.5 18 20.5Z" fill={inks.coin} />
        <Path d="M45.5 35.5L73 20.5v32L45.5 68Z" fill={inks.main} />
        <Path
          d="M31.75 13.25l27.5 15v31.5M59.25 13.25l-27.5 15v31.5M18 36.5l27.5 15.5L73 36.5"
          strokeWidth={1.5}
        />
        <Path d="M8 14v8M4 18h8M83 50v8M79 54h8" />
      </Sketch>,
    ),
    croudfunding: picture(
      91,
      74,
      <>
        <Sketch inks={inks} width={2.5}>
          <Path d={people(46)} fill={inks.shade} />
        </Sketch>
        <Coin inks={{ ...inks, line: inks.main }} x={45.5} y={17} r={13} />
        <Sketch inks={inks} width={2.5}>
          <Path d="M18 31v-8M73 31v-8M14.5 26L18 22.5l3.5 3.5M69.5 26l3.5-3.5 3.5 3.5" />
        </Sketch>
      </>,
    ),
  }
}

export const about = (theme: Theme) => {
  const { colors } = theme
  const inks = getInks(theme)
  // The phone is 240 tall from y 8 and so runs past the picture's height of 224, which cuts off
  // its foot. In the chart the area comes first, without a stroke, and the thicker curve is laid
  // over its edge. The fade's id depends on the look and is spelled out twice; the Rect finds its
  // gradient only while both spellings agree.
  return {
    // The app with a growing portfolio.
    phone: picture(
      240,
      224,
      <>
        <Sketch inks={inks}>
          <Path d={box(62, 8, 116, 240, 22)} fill={inks.paper} />
          <Path d="M106 20h28" />
          <Path d="M78 42h30M78 56h62" strokeWidth={5} />
          <Path d="M62 138c14-2 20-16 34-16s16 10 30 6 20-32 52-42v76H62Z" fill={inks.shade} stroke="none" />
          <Path d="M63 138c13-2 19-16 33-16s16 10 30 6 20-32 51-42" strokeWidth={4} />
          <Circle cx={126} cy={128} r={5} fill={inks.paper} />
          <Path d={box(76, 174, 88, 20, 8)} fill={inks.main} />
          <Path d={box(76, 202, 88, 20, 8)} />
        </Sketch>
        <Coin inks={inks} x={196} y={62} r={20} />
        <Coin inks={inks} x={42} y={104} r={15} />
        <Coin inks={inks} x={206} y={140} r={11} />
      </>,
    ),
    // A fade behind the foot of the phone.
    gradient: picture(
      10,
      60,
      <>
        <Defs>
          <LinearGradient id={`about-fade-${theme.isDark ? 'dark' : 'light'}`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={colors.primary} stopOpacity={0} />
            <Stop offset={1} stopColor={colors.primary} stopOpacity={0.25} />
          </LinearGradient>
        </Defs>
        <Rect width={10} height={60} fill={`url(#about-fade-${theme.isDark ? 'dark' : 'light'})`} />
      </>,
    ),
    // Sliders: the client sets the weights.
    diy: picture(
      80,
      80,
      <>
        <Ground inks={inks} size={80} />
        <Sketch inks={inks}>
          <Path d="M22 16v48M40 16v48M58 16v48" />
          <Circle cx={22} cy={48} r={7} fill={inks.leaf} />
          <Circle cx={40} cy={27} r={7} fill={inks.coin} />
          <Circle cx={58} cy={42} r={7} fill={inks.main} />
        </Sketch>
      </>,
    ),
    // A hand that holds a coin: Brimvale looks after the money.
    managed: picture(
      80,
      80,
      <>
        <Ground inks={inks} size={80} />
        <Coin inks={inks} x={40} y={28} r={13} />
        <Sketch inks={inks}>
          <Path
            d="M12 50h9l9-5c3-1.5 5.5-1.5 8.5-.5l7 2.5c5 2 4 8-1 8H35M49 50.5L61 45c5-2 8.5 3 5 6.5L50 64c-2.5 2-5 2.6-8 2H12Z"
            fill={inks.paper}
          />
        </Sketch>
      </>,
    ),
  }
}

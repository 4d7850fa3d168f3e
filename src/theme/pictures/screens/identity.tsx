/*
 * Draws the pictures for proving who the client is: the documents to photograph, the marks laid
 * over them, and the scenes for permissions and two-factor sign-in. Most shapes sit inside a
 * Sketch, which hands down the outline, so a path states a stroke only where it differs. The
 * documents use fixed inks, while the other functions take their colours from the theme they are
 * given.
 */
import { Circle, Path } from 'react-native-svg'
import type { Theme } from '../../ThemeContext'
import { picture } from '../PictureSource'
import { box, circle } from '../paths'
import { getInks, Phone, Seal, Sketch, sharedInks, signs } from '../scenery'

/**
 * A circle, its equator, and two curves from pole to pole that form one closed loop. The curves
 * swell to three quarters of the radius, so with r 12 they pass 9 to the left and right of the
 * centre.
 */
const globe = (x: number, y: number, r: number) =>
  `${circle(x, y, r)}M${x - r} ${y}h${2 * r}M${x} ${y - r}c${-r} ${r * 0.6} ${-r} ${r * 1.4} 0 ${2 * r}c${r} ${-r * 0.6} ${r} ${-r * 1.4} 0 ${-2 * r}`

/** What the client is to photograph; the same in both looks. */
export const documents = () => {
  // Fixed inks need no theme, which lets the screens index hand this function to lazily as it is.
  const inks = sharedInks
  // These measure 72 by 72, and so do the pictures in uploading; a veil from there covers a
  // document edge to edge only while both sizes agree.
  return {
    selfie: picture(
      72,
      72,
      <Sketch inks={inks} width={2.5}>
        <Path d="M6 68a23 23 0 0 1 46 0Z" fill={inks.main} />
        <Circle cx={29} cy={27} r={15} fill={inks.paper} />
        <Path
          d="M14.5 23C16 13 22 8 30 8.5 38 9 43 14 43.5 23 36 23 30 21 27 16.5 24 20.5 19.5 23 14.5 23Z"
          fill={inks.line}
        />
        <Path d="M24 33.5c1.5 1.6 3.2 2.4 5 2.4s3.5-.8 5-2.4" />
        <Path d={box(43, 36, 23, 30, 4)} fill={inks.coin} />
        <Path d={`${circle(54.5, 47, 5)}M49 58.5h11`} />
      </Sketch>,
    ),
    passport: picture(
      72,
      72,
      <Sketch inks={inks} width={2.5}>
        <Path d={box(13, 4, 46, 64, 7)} fill={inks.main} />
        <Path d={globe(36, 29, 12)} stroke={inks.coin} />
        <Path d="M25 52h22M30 59h12" stroke={inks.paper} />
      </Sketch>,
    ),
    address: picture(
      72,
      72,
      <Sketch inks={inks} width={2.5}>
        <Path d="M15 4h28l15 15v42a7 7 0 0 1-7 7H21a7 7 0 0 1-7-7V5Z" fill={inks.paper} />
        <Path d="M43 4v10a5 5 0 0 0 5 5h10" fill={inks.shade} />
        <Path d="M24 41L36 30l12 11M27.5 39v12.5h17V39M36 51.5V45" fill={inks.coin} />
        <Path d="M24 60h24M24 17h8" />
      </Sketch>,
    ),
  }
}

/** Laid over a document's picture, or turning while it is sent. */
export const uploading = ({ colors }: Theme) => ({
  photoFailed: picture(
    72,
    72,
    <>
      <Path d={box(0, 0, 72, 72, 10)} fill={colors.background} fillOpacity={0.6} />
      <Seal x={36} y={36} r={16} color={colors.statusError} sign={signs.cross} />
    </>,
  ),
  photoUploaded: picture(
    72,
    72,
    <>
      <Path d={box(0, 0, 72, 72, 10)} fill={colors.background} fillOpacity={0.6} />
      <Seal x={36} y={36} r={16} color={colors.statusSuccess} sign={signs.check} />
    </>,
  ),
  update: picture(
    72,
    72,
    <Path
      d="M58.5 31A23.5 23.5 0 0 0 15 25.5M58.5 31l4-9M58.5 31l-9-3M13.5 41A23.5 23.5 0 0 0 57 46.5M13.5 41l-4 9M13.5 41l9 3"
      fill="none"
      stroke={colors.contentOnBackgroundPrimary}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />,
  ),
})

export const permissions = (theme: Theme) => {
  const inks = getInks(theme)
  // The grip is drawn first so that the horn covers its upper end, and the coloured back part is
  // painted over the finished horn.
  return {
    // A megaphone with news.
    marketingNotifications: picture(
      80,
      80,
      <Sketch inks={inks}>
        <Path d="M22 46l4.5 18a5 5 0 0 0 5 4h2.5a4 4 0 0 0 4-5L34 47" fill={inks.shade} />
        <Path d="M14 28h14l28-16v50L28 48H14a6 6 0 0 1-6-6v-8a6 6 0 0 1 6-6Z" fill={inks.paper} />
        <Path d="M14 28h12v20H14a6 6 0 0 1-6-6v-8a6 6 0 0 1 6-6Z" fill={inks.main} />
        <Path d="M64 30a10 10 0 0 1 0 15" />
        <Circle cx={64} cy={15} r={8} fill={inks.coin} />
      </Sketch>,
    ),
  }
}

/**
 * Here s is half the width. The tip lies 1.3 s above y and the foot 1.43 s below it, so shield(60,
 * 61, 17) spans 43 to 77 across and about 38.9 to 85.3 down, inside the phone it is drawn on.
 */
const shield = (x: number, y: number, s: number) =>
  `M${x} ${y - 1.3 * s}l${s} ${0.38 * s}v${0.8 * s}c0 ${0.75 * s} ${-0.45 * s} ${1.25 * s} ${-s} ${1.55 * s}c${-0.55 * s} ${-0.3 * s} ${-s} ${-0.8 * s} ${-s} ${-1.55 * s}v${-0.8 * s}Z`

/** A sign-in that waits for the client's approval. */
export const authTwoFactor = (theme: Theme) => {
  const inks = getInks(theme)
  // The white tick overrides the stroke inherited from Sketch; without that it would have the
  // colour of the outlines.
  return {
    logo: picture(
      120,
      120,
      <Sketch inks={inks}>
        <Circle cx={60} cy={60} r={56} fill={inks.wash} stroke="none" />
        <Phone inks={inks} x={36} y={16} width={48} height={88} />
        <Path d={shield(60, 61, 17)} fill={inks.main} />
        <Path d="M52.5 59.5l5.5 5.5 10-11" stroke={theme.colors.contentOnColorWhite} />
        <Path d="M95 42a24 24 0 0 1 0 36M25 42a24 24 0 0 0 0 36" />
      </Sketch>,
    ),
  }
}

/** A computer asks for a sign-in, and the phone approves it. */
export const twoFactor = (theme: Theme) => {
  const inks = getInks(theme)
  // The phone spans 176 to 258, so its middle is 217. The shield and both buttons are centred
  // there, for example 188 + 58 / 2, and have to move along with the phone.
  return {
    phone: picture(
      280,
      220,
      <Sketch inks={inks}>
        <Path d={box(10, 30, 260, 160, 80)} fill={inks.wash} stroke="none" />
        <Path d={box(22, 58, 128, 86, 8)} fill={inks.paper} />
        <Path d="M10 156h152l-8 12H18Z" fill={inks.shade} />
        <Path d="M62 84h48M62 100h48" />
        <Path d={box(62, 114, 48, 14, 7)} fill={inks.main} />
        <Phone inks={inks} x={176} y={26} width={82} height={160} />
        <Path d={shield(217, 84, 22)} fill={inks.leaf} />
        <Path d="M207.5 82.5l7 7 12.5-14" stroke={theme.colors.contentOnColorWhite} strokeWidth={4} />
        <Path d={box(188, 126, 58, 16, 8)} fill={inks.coin} />
        <Path d={box(188, 150, 58, 16, 8)} />
        <Path d="M120 40c14-18 36-20 48-6M168 34l1-10M168 34l-10 0" />
      </Sketch>,
    ),
  }
}

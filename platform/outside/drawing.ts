import { runningTotals, stepsOf } from '../randomWalk'

type Size = [width: number, height: number]

const SIZES = new Map<string, Size>([
  ['tiles', [320, 240]],
  ['banners', [720, 320]],
  ['skies', [540, 960]],
  ['hills', [720, 480]],
])
const SQUARE: Size = [96, 96]

const HUES = 360

/** The same name always gives the same picture. */
const hueOf = (name: string) =>
  [...name].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % HUES, 7)

const escapeText = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`)

const initialsOf = (name: string) =>
  name
    .split(/[^a-z0-9]+/i)
    .filter(Boolean)
    .slice(0, 2)
    .map((word) => (/^\d/.test(word) ? word : word[0]!.toUpperCase()))
    .join('')

/** Stands in for every logo and icon. */
const drawInitials = (name: string) => {
  const hue = hueOf(name)
  return [
    `<rect width="96" height="96" fill="hsl(${hue},38%,42%)"/>`,
    `<circle cx="96" cy="96" r="67" fill="hsl(${(hue + 40) % HUES},45%,56%)"/>`,
    '<text x="48" y="59" fill="#fff" font-family="sans-serif" font-size="32" font-weight="600" text-anchor="middle">',
    `${escapeText(initialsOf(name))}</text>`,
  ]
}

const drawSky = (hue: number, [width, height]: Size) => [
  '<linearGradient id="sky" x2="0" y2="1">',
  `<stop stop-color="hsl(${hue},55%,26%)"/><stop offset="1" stop-color="hsl(${(hue + 30) % HUES},50%,48%)"/>`,
  '</linearGradient>',
  `<rect width="${width}" height="${height}" fill="url(#sky)"/>`,
]

/** From teal to violet: pictures keep to the colours of one house. */
const houseHueOf = (name: string) => 170 + Math.round((hueOf(name) * 5) / 12)

const RIDGES = [0.35, 0.55, 0.75]

/** A sun above three ridges that rise to the right, as one hopes of savings. */
const drawHills = (hue: number, [width, height]: Size) => [
  `<circle cx="${width * 0.5}" cy="${height * 0.3}" r="${height * 0.14}" fill="hsl(42,95%,72%)"/>`,
  ...RIDGES.map((top, ridge) => {
    const heights = runningTotals(stepsOf(hue + ridge, 7))
    const points = heights.map((rise, place) => {
      const y = height * (top + 0.16 - place * 0.035 - rise * 0.03)
      return `${Math.round((width * place) / (heights.length - 1))},${Math.round(y)}`
    })
    return `<path d="M0,${height} L${points.join(' L')} L${width},${height}Z" fill="hsl(${(hue + 30) % HUES},45%,${52 - 12 * ridge}%)"/>`
  }),
]

/** Sky and hills. Where texts stand between the two, each is a picture of its own. */
const drawLandscape = (kind: string, hue: number, size: Size) => [
  ...(kind === 'hills' ? [] : drawSky(hue, size)),
  ...(kind === 'skies' ? [] : drawHills(hue, size)),
]

export const draw = (kind: string, name: string): string => {
  const size = SIZES.get(kind)
  const [width, height] = size ?? SQUARE
  const drawing = size ? drawLandscape(kind, houseHueOf(name), size) : drawInitials(name)
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    ...drawing,
    '</svg>',
  ].join('')
}

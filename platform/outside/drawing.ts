type Size = [width: number, height: number]

const SIZES = new Map<string, Size>([
  ['tiles', [320, 240]],
  ['banners', [720, 320]],
  ['stories', [540, 960]],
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

/** Stands in for every logo, icon and photo. */
export const draw = (kind: string, name: string): string => {
  const [width, height] = SIZES.get(kind) ?? SQUARE
  const hue = hueOf(name)
  const fontSize = Math.round(Math.min(width, height) / 3)
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    `<rect width="${width}" height="${height}" fill="hsl(${hue},38%,42%)"/>`,
    `<circle cx="${width}" cy="${height}" r="${Math.round(height * 0.7)}" fill="hsl(${(hue + 40) % HUES},45%,56%)"/>`,
    `<text x="${width / 2}" y="${Math.round(height / 2 + fontSize * 0.35)}" fill="#fff" font-family="sans-serif" font-size="${fontSize}"`,
    ` font-weight="600" text-anchor="middle">${escapeText(initialsOf(name))}</text>`,
    '</svg>',
  ].join('')
}

/**
 * Exact arithmetic on the platform's decimal texts, never in floating point. An absent value, an empty text
 * and one that is no number count as 0: whoever must tell them apart asks `toFinite`.
 */
export type Figure = string | number | null | undefined

/** `units` times 10 to the power of minus `scale`. */
interface Exact {
  units: bigint
  scale: number
}

const ZERO: Exact = { units: 0n, scale: 0 }

// No `**`: compiled for older engines it becomes Math.pow, which refuses BigInt.
const powerOfTen = (exponent: number) => BigInt(`1${'0'.repeat(exponent)}`)

const parse = (value: Figure): Exact | undefined => {
  // Very small and very large numbers write themselves with an exponent.
  const match = /^([+-]?)(\d*)(?:\.(\d*))?(?:e([+-]?\d{1,3}))?$/i.exec(String(value ?? '').trim())
  if (!match) return undefined
  const [, sign, whole = '', fraction = '', exponent = '0'] = match
  if (!whole && !fraction) return undefined
  const digits = BigInt(whole + fraction)
  const units = sign === '-' ? -digits : digits
  const scale = fraction.length - Number(exponent)
  return scale < 0 ? { units: units * powerOfTen(-scale), scale: 0 } : { units, scale }
}

const read = (value: Figure) => parse(value) ?? ZERO

const write = ({ units, scale }: Exact) => {
  const digits = (units < 0n ? -units : units).toString().padStart(scale + 1, '0')
  const point = digits.length - scale
  const sign = units < 0n ? '-' : ''
  return scale === 0 ? sign + digits : `${sign}${digits.slice(0, point)}.${digits.slice(point)}`
}

const unitsAt = ({ units, scale }: Exact, wanted: number) => units * powerOfTen(wanted - scale)

const align = (first: Figure, second: Figure) => {
  const [a, b] = [read(first), read(second)]
  const scale = Math.max(a.scale, b.scale)
  return { a: unitsAt(a, scale), b: unitsAt(b, scale), scale }
}

/** Division that rounds towards minus infinity. */
const floorDivide = (units: bigint, divisor: bigint) => {
  const quotient = units / divisor
  return units < 0n && quotient * divisor !== units ? quotient - 1n : quotient
}

/** The number to draw or compare with, or undefined when there is none. */
export const toFinite = (value: Figure): number | undefined => {
  // Adding 0 turns -0 into 0.
  const number = parse(value) ? Number(value) + 0 : Number.NaN
  return Number.isFinite(number) ? number : undefined
}

export const toNumber = (value: Figure): number => toFinite(value) ?? 0

export const add = (first: Figure, second: Figure): string => {
  const { a, b, scale } = align(first, second)
  return write({ units: a + b, scale })
}

export const subtract = (first: Figure, second: Figure): string => {
  const { a, b, scale } = align(first, second)
  return write({ units: a - b, scale })
}

export const multiply = (first: Figure, second: Figure): string => {
  const [a, b] = [read(first), read(second)]
  return write({ units: a.units * b.units, scale: a.scale + b.scale })
}

/** So many percent of the total; undefined when either isn't known. */
export const percentOf = (percent: Figure, total: Figure): string | undefined =>
  toFinite(percent) === undefined || total === undefined
    ? undefined
    : multiply(multiply(percent, total), '0.01')

export const sum = (values: readonly Figure[]): string => values.reduce<string>(add, '0')

/** Below 0 when the first is the smaller one, above 0 when it is the greater one. */
export const compare = (first: Figure, second: Figure): -1 | 0 | 1 => {
  const { a, b } = align(first, second)
  if (a === b) return 0
  return a < b ? -1 : 1
}

export const isZero = (value: Figure) => read(value).units === 0n

/** Towards minus infinity, written with exactly that many decimals. */
export const roundDown = (value: Figure, decimals: number): string => {
  const exact = read(value)
  const units =
    exact.scale <= decimals
      ? unitsAt(exact, decimals)
      : floorDivide(exact.units, powerOfTen(exact.scale - decimals))
  return write({ units, scale: decimals })
}

/** To the nearest, halves towards plus infinity, written with exactly that many decimals. */
export const roundHalfUp = (value: Figure, decimals: number): string =>
  roundDown(add(value, write({ units: 5n, scale: decimals + 1 })), decimals)

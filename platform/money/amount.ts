import type { Decimal } from '../../src/api/records/common'

/**
 * Pounds, percentages and quantities as whole ten-thousandths: ETF values have four decimals. Whole numbers
 * add exactly; only products and quotients need care, see `mulDiv`.
 */
export type Units = number

export const ONE: Units = 10_000
export const PENNY: Units = 100
export const HUNDRED: Units = 100 * ONE
/** Far above any account, and far below what a number holds exactly. */
const LARGEST: Units = 1_000_000_000 * ONE

/** Null for anything that is no amount with at most so many decimals. A form sends "10." as it was typed. */
export const parseUnits = (value: unknown, decimals = 4): Units | null => {
  if (typeof value !== 'string' && typeof value !== 'number') return null
  const match = /^(-?)(\d{1,10})(?:\.(\d*))?$/.exec(String(value).trim())
  if (!match) return null
  const [, sign, whole = '0', fraction = ''] = match
  const digits = fraction.replace(/0+$/, '')
  if (digits.length > decimals) return null
  const units = Number(whole) * ONE + Number(digits.padEnd(4, '0'))
  if (units > LARGEST) return null
  return sign && units ? -units : units
}

/** Reads an amount that is known to be one, such as a seed's. */
export const units = (text: Decimal | null | undefined): Units => {
  const value = parseUnits(text)
  if (value === null) throw new Error(`"${text}" is no amount`)
  return value
}

/** a × b ÷ c without loss on the way, halves up. */
export const mulDiv = (a: number, b: number, c: number): number => {
  if (c === 0) return 0
  const [top, bottom] = [BigInt(a) * BigInt(b) * 2n + BigInt(c), BigInt(c) * 2n]
  const quotient = top / bottom
  // BigInt division cuts towards zero; halves go up also below it.
  const isCutUp = top % bottom !== 0n && top < 0n !== bottom < 0n
  return Number(isCutUp ? quotient - 1n : quotient)
}

/** To whole pence, halves up. */
export const toPence = (value: Units): Units => Math.floor((value + PENNY / 2) / PENNY) * PENNY

/**
 * Rounds each to whole pence so that together they are what their sum rounds to. Unlike with `apportion`, one that is
 * whole already stays as it is.
 */
export const allToPence = (values: readonly Units[]): Units[] => {
  let soFar = 0
  return values.map((value) => {
    const before = toPence(soFar)
    soFar += value
    return toPence(soFar) - before
  })
}

export const downToPence = (value: Units): Units => Math.floor(value / PENNY) * PENNY

const write = (value: number, decimals: number) => {
  const digits = String(Math.abs(value)).padStart(decimals + 1, '0')
  return `${value < 0 ? '-' : ''}${digits.slice(0, -decimals)}.${digits.slice(-decimals)}`
}

/** "1234.57": rounded to pence, or to hundredths of a percent. */
export const money = (value: Units) => write(toPence(value) / PENNY, 2)

/** "1234.5678", or "1234.50" when that is all. */
export const exact = (value: Units) => (value % PENNY === 0 ? money(value) : write(value, 4))

export const percentOf = (part: Units, whole: Units) => (whole > 0 ? (100 * part) / whole : 0)

/**
 * A weight in percent, with so many decimals that the app finds the pennies again: it works its pounds out from
 * weights, and adds some up. Only what is shown gets rounded.
 */
export const writeWeight = (weight: number) => weight.toFixed(8).replace(/0{1,6}$/, '')

export const weightOf = (part: Units, whole: Units): Decimal => writeWeight(percentOf(part, whole))

export const percent = (part: Units, whole: Units) =>
  whole > 0 ? money(mulDiv(part, HUNDRED, whole)) : '0.00'

export const sum = (values: readonly Units[]): Units => values.reduce((total, value) => total + value, 0)

/** Splits a total by weights into whole steps that add up to it again; what is smaller than a step goes last. */
export const apportion = (total: Units, weights: readonly number[], step: Units = PENNY): Units[] => {
  const allWeights = sum(weights)
  if (allWeights === 0) return weights.map(() => 0)
  let weightSoFar = 0
  let givenSoFar = 0
  const lastIndex = weights.findLastIndex((weight) => weight > 0)
  return weights.map((weight, index) => {
    weightSoFar += weight
    const upToHere =
      index >= lastIndex ? total : Math.floor(mulDiv(total, weightSoFar, allWeights) / step) * step
    const part = upToHere - givenSoFar
    givenSoFar = upToHere
    return part
  })
}

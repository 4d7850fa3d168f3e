import { z } from 'zod'
import { isDay } from '../days'
import type { Units } from './amount'
import { money, parseUnits } from './amount'

const amount = (decimals: number, isRight: (value: Units) => boolean) =>
  z.union([z.string(), z.number()]).transform((value, context): Units => {
    const parsed = parseUnits(value, decimals)
    if (parsed !== null && isRight(parsed)) return parsed
    context.issues.push({ code: 'custom', input: value })
    return z.NEVER
  })

/** Pounds and whole pence above 0, as text or number. */
export const Amount = amount(2, (value) => value > 0)

/** An amount of an ETF, whose value has four decimals. */
export const ExactAmount = amount(4, (value) => value > 0)

export const Percent = amount(4, (value) => value >= 0)

/** An amount in a record; an empty text counts as none. */
export const OptionalMoney = z.preprocess(
  (value) => (value === '' ? null : value),
  amount(2, (value) => value >= 0)
    .transform(money)
    .nullable(),
)

/** An id, or a small number that a form sends as typed. */
const WholeNumber = z.union([z.number(), z.string().regex(/^\d+$/).transform(Number)]).pipe(z.int())

export const Between = (lowest: number, highest: number) => WholeNumber.pipe(z.int().min(lowest).max(highest))

export const CalendarDay = z.string().refine(isDay)

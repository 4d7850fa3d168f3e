import type { ZodType } from 'zod'
import { z } from 'zod'
import { isDay } from '../days'
import type { Units } from './amount'
import { money, parseUnits } from './amount'

const text = z.string()
const number = z.number()

/** An amount comes in one type: the other is refused. */
const amount = (type: ZodType<string | number>, decimals: number, isRight: (value: Units) => boolean) =>
  type.transform((value, context): Units => {
    const parsed = parseUnits(value, decimals)
    if (parsed !== null && isRight(parsed)) return parsed
    context.issues.push({ code: 'custom', input: value })
    return z.NEVER
  })

/** Pounds and whole pence above 0. */
export const Amount = amount(text, 2, (value) => value > 0)

/** The same, of those that come as numbers. */
export const AmountAsNumber = amount(number, 2, (value) => value > 0)

/** An amount of an ETF, whose value has four decimals. */
export const ExactAmount = amount(text, 4, (value) => value > 0)

export const Percent = amount(text, 4, (value) => value >= 0)

/** The cash that AutoInvest leaves alone. */
export const CashBuffer = amount(number, 2, (value) => value >= 0).transform(money)

/** An amount in a record; an empty text counts as none. */
const optionalMoney = (type: ZodType<string | number>) =>
  z.preprocess(
    (value) => (value === '' ? null : value),
    amount(type, 2, (value) => value >= 0)
      .transform(money)
      .nullable(),
  )

export const OptionalAmount = optionalMoney(text)

/** The same, which may come either way. */
export const OptionalMoney = optionalMoney(text.or(number))

/** An id, or a small number that a form sends as typed. */
const WholeNumber = z.union([z.number(), z.string().regex(/^\d+$/).transform(Number)]).pipe(z.int())

export const Between = (lowest: number, highest: number) => WholeNumber.pipe(z.int().min(lowest).max(highest))

export const CalendarDay = z.string().refine(isDay)

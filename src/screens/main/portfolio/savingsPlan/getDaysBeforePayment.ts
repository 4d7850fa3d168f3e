import { addDays } from 'date-fns/addDays'
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import type { OpenBankingPayment } from '@/api'
import { parseDate } from '@/services'

/** A direct debit has only the day of the month. */
type Schedule = Partial<Pick<OpenBankingPayment, 'frequency' | 'start_day_week' | 'day_of_month'>>

/** Calendar days to the plan's next weekday or day of the month: 0 on that day, and when it names none. */
export const getDaysBeforePayment = ({ frequency, start_day_week, day_of_month }: Schedule, today: Date) => {
  if (frequency === 'WEEKLY' || frequency === 'FORTNIGHT')
    return start_day_week ? (start_day_week - today.getDay() + 7) % 7 : 0
  if (!day_of_month) return 0
  const month = today.getMonth() + (today.getDate() > day_of_month ? 1 : 0)
  return differenceInCalendarDays(new Date(today.getFullYear(), month, day_of_month), today)
}

/** Whether the plan's first payment day is over. Unknown, and so false, of a direct debit. */
export const hasPaid = (plan: Schedule & Partial<Pick<OpenBankingPayment, 'valid_from'>>, today: Date) => {
  const agreed = parseDate(plan.valid_from)
  if (!agreed) return false
  const start = addDays(agreed, 1)
  return differenceInCalendarDays(today, start) > getDaysBeforePayment(plan, start)
}

import { formatDate } from '@/services'

const getStartOfDay = (now: number) => new Date(now).setUTCHours(0, 0, 0, 0)

/** Says how old a share price is. Without a time it is the last one of the business day before. */
export const getPriceCaption = (priceTime: string | null | undefined, now = Date.now()) =>
  priceTime && Date.parse(priceTime) >= getStartOfDay(now)
    ? `Price as at ${formatDate(priceTime, 'HH:mm, do MMMM')}`
    : 'Previous business day’s close price'

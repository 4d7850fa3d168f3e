const day = 24 * 60 * 60 * 1000

/** British clocks change at 01:00 UTC on the last Sunday of March and of October. */
const getClockChange = (year: number, month: 'March' | 'October') => {
  const monthEnd = new Date(Date.UTC(year, month === 'March' ? 2 : 9, 31, 1))
  return monthEnd.getTime() - monthEnd.getUTCDay() * day
}

const getLondonHour = (now: Date) => {
  const year = now.getUTCFullYear()
  const isSummerTime =
    now.getTime() >= getClockChange(year, 'March') && now.getTime() < getClockChange(year, 'October')
  return (now.getUTCHours() + (isSummerTime ? 1 : 0)) % 24
}

/** While the day's orders are traded, from 2pm to 7pm in London, none can be cancelled. */
export const isTradingWindowTime = (now: Date) => {
  const hour = getLondonHour(now)
  return hour >= 14 && hour < 19
}

/*
 * Holds the help text on the dividend yield, passed through `formatText` once, when the module
 * loads, and not on each render.
 */
import { formatText } from '@/services'

export const yieldExplanation = formatText(
  `This is the dividend income that has been paid out over the previous 12 months from the ETFs in the quantities you currently hold, expressed as a percentage of your current total portfolio balance.

  Please note that if you did not hold a dividend on the portfolio record date, you would not have received this income.`,
)

import { formatText } from '@/services'

export const terExplanation = formatText(
  `TER stands for Total Expense Ratio and is how much in percentage (%) terms that the ETF charges for investment management and admin costs each year.

  The TER is deducted directly from the ETF rather than being charged separately, and the value and performance of your investment is quoted after this deduction.

  Your Portfolio TER is the weighted average of all the underlying ETFs expense ratios held within the portfolio.`,
)

export const yieldExplanation = formatText(
  `This is the dividend income that has been paid out over the previous 12 months from the ETFs in the quantities you currently hold, expressed as a percentage of your current total portfolio balance.

  Please note that if you did not hold a dividend on the portfolio record date, you would not have received this income.`,
)

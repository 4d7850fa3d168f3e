export const terExplanation = [
  'TER stands for Total Expense Ratio and is how much in percentage (%) terms that the ETF charges for investment management and admin costs each year.',
  'The TER is deducted directly from the ETF rather than being charged separately, and the value and performance of your investment is quoted after this deduction.',
  'Your Portfolio TER is the weighted average of all the underlying ETFs expense ratios held within the portfolio.',
].join('\n\n')

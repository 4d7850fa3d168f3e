/** In the order in which they are asked and told to analytics. */
export const questions = [
  {
    name: 'investmentKnowledge',
    heading: 'Investment Knowledge and Experience',
    text: 'Have you invested in the stock market before, and do you understand the specific ETFs and the portfolio that you are considering, as well as the risks of investing in the stock market?',
  },
  {
    name: 'financialSituation',
    heading: 'Financial Situation and risk capacity & timeline',
    text: 'Does the amount that you plan to invest fit comfortably within your financial stability and your income after your other commitments, including any debts? And do you understand the potential for loss, and can you bear it?',
  },
  {
    name: 'investmentObjectives',
    heading: 'Investment Objectives and risk tolerance',
    text: 'Have you understood the objectives and the risks of the growth portfolio that you have selected, and are you confident that it fits your goals and your risk tolerance? Is your timeline medium to long term, and are you confident that one of our risk-graded portfolios meets your objectives?',
  },
] as const

/**
 * Drawn from the list itself, which as const makes possible, so a new question widens this union.
 * The record of first answers in useSelfSelectedTermsScreen then fails to compile until it has an
 * entry for that name.
 */
export type QuestionName = (typeof questions)[number]['name']

/**
 * The order is that of the radio buttons. The value 'no' is also what handlePressConfirm looks for
 * when it turns a client away.
 */
export const radioValues = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
] as const

/**
 * Comes to 'yes' | 'no', taken from the values above.
 */
export type Answer = (typeof radioValues)[number]['value']

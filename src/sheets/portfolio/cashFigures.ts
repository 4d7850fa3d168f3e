import type { Decimal, Portfolio } from '@/api'
import { formatText } from '@/services'
import { isSIPP } from '@/store'
import { Metrics } from '@/theme'

export interface CashFigure {
  label: string
  /** What the help icon opens. Without a title of its own it has the label's. */
  help?: { title?: string; content: string }
  amount?: Decimal | null
  /** How many lines are drawn above the row. */
  lines?: 1 | 2
  /** Too long for small screens: its last word goes to the next line together with the icon. */
  wraps?: boolean
}

export const hmrcHelp = {
  title: 'HMRC tax relief',
  content: formatText(
    `For 'net' contributions, we will automatically claim back the basic rate tax relief on your behalf. This is the 20% income tax you originally paid on the money you used to fund your SIPP. It usually takes 6 to 11 weeks to receive this rebate from HMRC, and the funds will be added to the same portfolio (or account cash) as your original contribution.

      Please note that any higher rate relief should be claimed through your own annual tax return.`,
  ),
}

const forPensions: CashFigure = { label: 'Pending from HMRC', help: hmrcHelp }

const forOthers: CashFigure = {
  label: 'Available for withdrawal',
  wraps: Metrics.isSmallDevice,
  help: {
    content:
      'Includes investment sales and dividends that have settled, as well as confirmed cash top-ups and deposits',
  },
}

/** The cash that is there. The platform reckons each row by itself: they need not add up. */
export const getHeldCashFigures = (portfolio: Portfolio | null): CashFigure[] => [
  isSIPP(portfolio)
    ? { ...forPensions, amount: portfolio?.pending_hmrc_cash }
    : { ...forOthers, amount: portfolio?.safe_withdrawable_cash },
  {
    label: 'Pending',
    help: {
      content:
        'Includes investment sales and dividends that are still settling, as well as cash top-ups and deposits that have yet to be confirmed',
    },
    amount: portfolio?.unsettled_cash,
  },
  { label: 'Total cash', amount: portfolio?.total_cash, lines: 1 },
]

/** The held cash, and what pending orders will change about it. */
export const getCashFigures = (portfolio: Portfolio | null): CashFigure[] => [
  ...getHeldCashFigures(portfolio),
  {
    label: 'Estimated from pending orders',
    wraps: true,
    help: {
      content: formatText(
        `Includes cash currently being invested and the proceeds from any pending investment sales. This cash is not available for withdrawal but can still be reinvested within the portfolio.

        We make 95% of the funds from pending orders available to reinvest in the same trading window, along with any cash you may have in your portfolio.`,
      ),
    },
    amount: portfolio?.pending_orders_cash,
  },
  {
    label: 'Available to invest',
    help: {
      content:
        'We make 95% of the funds from pending orders available to reinvest in the same trading window, along with any cash you may have in your portfolio',
    },
    amount: portfolio?.available_to_invest_cash,
    lines: 2,
  },
]

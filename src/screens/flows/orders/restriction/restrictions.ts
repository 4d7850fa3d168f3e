import type { RestrictionType } from '@/services'
import { executionTimes } from '../executionTimes'

interface Restriction {
  title?: string
  text: string
  /** Ends the text. */
  link: { event: 'next' | 'support'; title: string }
}

const whileProcessing = (title?: string): Restriction => ({
  title,
  text: `${executionTimes}.\n\nShould you wish to cancel any orders, please visit your`,
  link: { event: 'next', title: 'Orders placed screen' },
})

const untilDone = (title: string, text: string): Restriction => ({
  title,
  text: `${text} If you have any questions\n please`,
  link: { event: 'support', title: 'contact us' },
})

const restrictions: { [Type in RestrictionType]?: Restriction } = {
  EDIT: whileProcessing(
    "You can't make further changes to your portfolio while existing orders are processing",
  ),
  SECURITY: whileProcessing("You can't trade this security while existing order is processing"),
  PORTFOLIO: whileProcessing("You can't buy/sell securities while existing orders are processing"),
  WITHDRAWAL: untilDone(
    "You can't rebalance your portfolio while a withdrawal is being processed",
    'We aim to process cash withdrawals within one business day of your request.',
  ),
  UNSETTLED_TRADES: untilDone(
    "You can't rebalance your portfolio until previous trades have settled",
    'Trades typically take 2 days to settle after they are executed in the market.',
  ),
}

/** What the client reads, and where the link at its end leads. */
export const getRestriction = (type: RestrictionType) => restrictions[type] ?? whileProcessing()

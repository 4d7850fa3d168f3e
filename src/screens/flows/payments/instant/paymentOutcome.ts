/*
 * Turns the state of a payment into the icon, title and text that the client reads. Each state
 * leads to one of three kinds of message: success, a warning or waiting. The portfolio matters
 * only for a success, where it picks the sentence on what happens to the money.
 */
import type { PaymentStatus, Portfolio } from '@/api'
import { formatMoney } from '@/services'
import { isDIY, isManaged } from '@/store'

/** "HUNG" is the app's own word: the platform hasn't told in time. */
export type EndedPayment = PaymentStatus | { state: 'HUNG' }

/**
 * 'EXECUTED' is final even when the bank account isn't approved. "HUNG" is outside the accepted
 * type.
 */
export const isFinal = ({ state }: PaymentStatus) =>
  ['CANCELLED', 'REJECTED', 'FAILED', 'EXECUTED'].includes(state)

/** Money from an account that isn't approved yet is held for further checks. */
export const areFundsReady = (payment?: EndedPayment) =>
  payment?.state === 'EXECUTED' && payment.bank_account_state === 'APPROVED'

/**
 * Gives undefined for a portfolio that is neither kind, which leaves the success message with its
 * title alone.
 */
const getNextStep = (portfolio: Portfolio | null) => {
  if (isDIY(portfolio)) return 'These funds are now available to invest.'
  if (isManaged(portfolio))
    return 'These funds will be invested in your selected portfolio within one working day.'
}

const warn = (title: string, text: string) => ({ icon: 'warning', title, text }) as const

/** What the client reads; without a payment it is still under way. */
export const getPaymentOutcome = (payment: EndedPayment | undefined, portfolio: Portfolio | null) => {
  switch (payment?.state) {
    case 'EXECUTED':
      // The same state has two readings: with an 'APPROVED' bank account the amount is announced,
      // with any other account state the client is told of checks.
      return areFundsReady(payment)
        ? ({
            icon: 'success',
            title: `${formatMoney(payment.amount, { isFloat: true })} has been added to your account`,
            text: getNextStep(portfolio),
          } as const)
        : warn(
            'Your transfer requires some additional checks. Please bear\nwith us.',
            'Our team is going to check the details and get back to you',
          )
    case 'REJECTED':
    case 'FAILED':
      return warn(
        'Instruction failed',
        'Your funding instruction failed. Please try again or make a manual bank transfer.',
      )
    case 'CANCELLED':
      return warn(
        'Instruction has been cancelled',
        'Your funding instruction has been cancelled. Please input a new instruction or make a manual bank transfer when you are ready to invest in your portfolio.',
      )
    // Makes no claim of failure, since the payment may still go through.
    case 'HUNG':
      return warn(
        'Please bear with us',
        "We didn't receive a reply from your Bank as quickly as we had hoped. Our team will check the details and get back to you if needed.",
      )
    // Also takes in any state not listed above, so an unfamiliar one reads as still under way.
    default:
      return {
        isWaiting: true,
        title: 'We are processing your funding instruction',
        text: "Processing should take no more than 30 seconds. But there's no need for you to wait around — please continue!",
      }
  }
}

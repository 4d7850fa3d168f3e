/*
 * Follows money into a portfolio, by a payment approved at the bank or by a transfer that the
 * client announces. The bank's page gives a link back, and the app has to finish the journey from
 * that link, whether it is still running or starts anew. The transfer's later stages are opened
 * through the store instead, with the parameters that decide what the page offers.
 */
import type { FlowParameters } from '@/store'
import { approveAtBank } from './moneySteps'
import {
  back,
  openLink,
  platform,
  press,
  pressInOptions,
  restart,
  see,
  seeNo,
  signIn,
  type,
  typePasscode,
  until,
} from './steps'

/** From the dashboard to the bank's page, and approved there; gives the link with which the bank leads back. */
const payAtTheBank = async () => {
  await signIn()
  await press('portfolio-12')
  await pressInOptions('Add cash', 'bank-account-1')
  await type('Amount', '250.50')
  await press('Continue')
  return approveAtBank('payment')
}

test.each([
  ['reaches the running app', async (link: string) => openLink(link)],
  [
    'starts the app anew',
    async (link: string) => {
      await restart(link)
      // A fresh start puts the lock before the link's page, which the running app does not.
      await typePasscode()
    },
  ],
])('a client pays in from a linked account, and the link back %s', async (_, comeBackBy) => {
  await comeBackBy(await payAtTheBank())
  await see('£250.50 has been added to your account')
  await press('Continue')
  // The payment of £250.50 on top of £250 that was there; counted twice it would make £751.
  await see('£500.50 Cash')
  await seeNo('£250.50 has been added to your account')
  await back()
  await see('portfolio-12')
  // One step back must reach the dashboard itself, with no page of the payment or the portfolio
  // left over it.
  await seeNo('Options')
  expect(await platform.requests({ method: 'POST', path: '/open-banking/payments/' })).toHaveLength(1)
})

test('the notice that has asked for a payment goes with it', async () => {
  await signIn()
  await press('Your portfolio waits for money', 'bank-account-1')
  await type('Amount', '100')
  await press('Continue')
  await openLink(await approveAtBank('payment'))
  await see('£100 has been added to your account')
  await press('Continue')
  await seeNo('£100 has been added to your account')
  await back()
  await see('Make the most of your ISA')
  await seeNo('Your portfolio waits for money')
})

/**
 * Looks the store up at each call, so nothing is loaded before the app runs. The `!` relies on a
 * client having signed in by then.
 */
const getStore = () => (require('@/services') as typeof import('@/services')).StoreService.getStore()!

/** Starts the journey as the app does for a transfer that the client has announced. */
const showTransfer = (parameters: FlowParameters) => {
  const { NavigationActions }: typeof import('@/store') = require('@/store')
  getStore().dispatch(
    NavigationActions.setFlow({
      flowName: 'money-manual-payment',
      screen: 'ManualTransferAmountScreen',
      parameters,
    }),
  )
}

test('an announced transfer is taken back, and one with a new monthly amount leads on to a plan', async () => {
  await signIn('ben')
  await press('portfolio-32')
  await pressInOptions('Add cash', 'Manual bank transfer')
  await type('Amount', '500')
  await press('Continue')
  await see('Brimvale bank details for your transfer')
  await seeNo('I won’t be making this transfer')
  await press('header-right-button')
  await seeNo('Brimvale bank details for your transfer')
  // Reads the transfer's number out of the panels as text: 'topup-17' gives '17'. Without a match
  // the result is undefined, and the wait goes on.
  const id = await until(
    'its panel',
    () => /topup-(\d+)/.exec(JSON.stringify(getStore().getState().panel))?.[1],
  )

  // With the number of an existing transfer the page offers to cancel it, which it did not while
  // the transfer was being made.
  showTransfer({ portfolioId: 32, credit: '500', transactionId: Number(id) })
  await press('I won’t be making this transfer')
  await see('Transaction cancelled')
  await seeNo('Brimvale bank details for your transfer')
  expect(await platform.requests({ method: 'DELETE', path: `/transactions/${id}/` })).toHaveLength(1)

  // Now without a number but with a monthly amount, so that confirming leads to the savings plan.
  showTransfer({ portfolioId: 32, credit: '500', monthlyDepositFromUser: '75' })
  await press('OK, I will transfer the funds')
  await seeNo('Brimvale bank details for your transfer')
  await see(/^A Savings Plan lets you/)
})

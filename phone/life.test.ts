/*
 * Follows one client's money through a new ISA, a bank transfer, an order, a direct debit, a
 * second portfolio, a move of cash and a withdrawal, all without a restart. After each of these
 * the platform is asked for the figures and the screen must show the same, so any that the app
 * still keeps from before are noticed. The check starts on a portfolio's page and ends on the
 * dashboard, from which the next step sets out.
 */
import { readHoldings } from '../e2e/holdings'
import { approveAtBank, reachPlan, setUpDirectDebit } from './moneySteps'
import { back, openLink, platform, press, pressInOptions, see, signIn, type } from './steps'

const read = () => readHoldings(platform, 'ben@example.com')

/**
 * The id is looked up each time, as the portfolio doesn't exist until the journey has created it.
 * The dashboard must be showing.
 */
const openDIY = async () => press(`portfolio-${(await read()).getId('DIY')}`)

/** Goes from a portfolio's page to the dashboard. The figures must be new without a refresh or a restart. */
const expectFigures = async () => {
  const { total, allowance, portfolios } = await read()
  await press('Go back')
  await see(`Remaining allowance ${allowance}`)
  await see(total)
  await openDIY()
  // Without such a portfolio this would look for "undefined Cash" and fail.
  await see(`${portfolios.find(({ kind }) => kind === 'DIY')?.cash} Cash`)
  await back()
  await see('Total balance')
}

test('the figures follow the money through a new ISA', async () => {
  await signIn('ben')
  await press('Open an ISA', 'Continue', /^I confirm that I have read/, 'Continue', 'Do it yourself')
  for (const [id, search, count] of [
    [1, 'World Equity', '1 security'],
    [4, 'US Technology', '2 securities'],
  ] as const) {
    await type('Search', search)
    await press(`universe-security-card-${id}`, 'Add to portfolio')
    // Seeing the count first makes sure that the security was added before the next search
    // replaces this one.
    await see(count)
  }
  await press('Review', 'Review and continue', 'Save and continue')
  await see("You're ready to start investing!")
  await press('Continue')
  await see('Options')
  await expectFigures()

  await openDIY()
  await pressInOptions('Add cash', 'Instant bank transfer')
  // The visit to the bank yields a link, and opening it brings the client back into the app. It
  // happens twice: before an account can be chosen, and to pay.
  openLink(await approveAtBank('data'))
  await press('Add funds now', /^bank-account-/)
  await type('Amount', '1000.50')
  await press('Continue')
  openLink(await approveAtBank('payment'))
  await see('£1,000.50 has been added to your account')
  await press('Continue', 'Do not activate')
  await see('Options')
  await expectFigures()

  await openDIY()
  await press('Invest')
  await type('Amount', '400')
  await press('Review order', 'Confirm')
  await see('Orders placed')
  await expectFigures()

  await openDIY()
  await setUpDirectDebit()
  await see('Savings Plan £100 a month')
  await expectFigures()

  await reachPlan()
  await press('Continue')
  await see('Key Features document (Growth 5)')
  await press('Continue')
  await see('Your portfolio has been created')
  await press('Continue')
  await see('Getting started')
  await expectFigures()

  await openDIY()
  await pressInOptions('Move cash out')
  await type('Amount', '250')
  await press('Confirm')
  await see('Cash has been moved')
  await see('Options')
  await expectFigures()

  await openDIY()
  await pressInOptions('Withdraw cash')
  await type('Amount', '100.25')
  await press('Withdraw')
  await see('Flexible ISA withdrawal')
  await press('Withdraw')
  await see('Withdrawal request created')
  await see('Options')
  await expectFigures()
  // Fixed sums, in case app and platform agree on a wrong one. The withdrawal gives its amount
  // back to the allowance: 1,000.50 - 100.25 = 900.25 is used, and 20,000 - 900.25 = 19,099.75
  // remains.
  expect(await read()).toMatchObject({ total: '£1,800.25', allowance: '£19,099.75' })

  await press('menu', 'Transactions')
  // The end of the text is part of each pattern, so that £250 isn't found in a sum such as
  // £250.01.
  for (const sum of [/£1,000\.50$/, /£250(\.00)?$/, /£100\.25$/]) await see(sum)
})

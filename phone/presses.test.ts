/*
 * Treats the app as hurried hands do, with double presses, taps on a busy button and a scroll that
 * starts on something pressable. Each test then checks that just one step was taken, or none.
 */
import {
  backTwice,
  holdAnswer,
  platform,
  press,
  pressTwice,
  scrollFrom,
  see,
  signIn,
  tapAlong,
  type,
} from './steps'

const review = async () => {
  await press('Review order')
  await see('Buy 3 securities')
}

test('a client who presses twice in haste leaves one screen, and the typed order stays', async () => {
  await signIn()
  await press('portfolio-12', 'Invest')
  await type('Amount', '250')
  await review()
  // The review is opened again without typing, so it fails if a double press has also closed the
  // form with the amount.
  for (const leave of [() => pressTwice('back-button'), backTwice]) {
    await leave()
    await review()
  }
})

test('impatient taps along a busy button place no order', async () => {
  await signIn()
  await press('portfolio-12', 'Invest')
  await type('Amount', '250')
  const letOrderCome = await holdAnswer('POST /pending_orders/', () => press('Review order'))
  // Counting down from infinity leaves infinity, so the taps go on until 4 is set below; the check
  // then agrees four more times and stops at 0.
  let tapsLeft = Number.POSITIVE_INFINITY
  const tapping = tapAlong(['Confirm', 'Review order'], () => tapsLeft-- > 0)
  letOrderCome()
  await see('Confirm')
  tapsLeft = 4
  await tapping
  await press('Confirm')
  await see('Order submitted successfully')
  expect(await platform.requests({ method: 'POST', path: '/pending_orders/*/submit/' })).toHaveLength(1)
})

test('a scroll of the dashboard that begins on the gift opens nothing', async () => {
  await signIn()
  await scrollFrom('Refer a friend')
  await press('Profile')
  await see('Settings')
  await press('back-button')
  await see('portfolio-12')
})

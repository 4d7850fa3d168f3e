import { backTwice, press, pressTwice, see, signIn, type } from './steps'

const review = async () => {
  await press('Review order')
  await see('Buy 3 securities')
}

test('a client who presses twice in haste leaves one screen, and the typed order stays', async () => {
  await signIn()
  await press('portfolio-12', 'Invest')
  await type('Amount', '250')
  await review()
  for (const leave of [() => pressTwice('back-button'), backTwice]) {
    await leave()
    await review()
  }
})

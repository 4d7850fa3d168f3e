/*
 * Both journeys mark the client's registration as completed on the platform before the sign-in,
 * meet the notice twice, and then finish what was begun before it.
 */
import { back, findNative, platform, press, see, signIn, type } from './steps'

// A client whose registration is still being checked is told so, and then goes on with what they have begun.

const notice = 'We need to check something'

const signInUnapproved = async (name: string) => {
  await platform.control(`clients/${name}@example.com`, { client: { state: 'COMPLETED' } }, 'PATCH')
  await signIn(name)
}

test('a portfolio that was just put together gets another account than the pension', async () => {
  await signInUnapproved('ben')
  await press('etf-range', 'popular-security-card-1', 'Add to portfolio', 'create-new-portfolio')
  await press('Review', 'Review and continue', 'Save and continue')
  // The notice is left once by going back and once by its button. Either way must lead to the
  // choice of accounts, where the next press finds its name.
  for (const leave of [back, () => press('Continue')]) {
    await press('Personal Pension')
    await see(notice)
    await leave()
  }
  await press('General account')
  await see("You're ready to start investing!")
})

test('an order keeps its amount, and is reviewed', async () => {
  await signInUnapproved('anna')
  await press('portfolio-12', 'Invest')
  await type('Amount', '200')
  await press('+ Add cash')
  await see(notice)
  await back()
  await press('+ Add cash')
  await see(notice)
  await back()
  // Read from the field itself, since the amount must have outlived both notices.
  expect((await findNative('TextInput', 'Amount')).props.value).toBe('200')
  await press('Review order')
  await see('Confirm')
})

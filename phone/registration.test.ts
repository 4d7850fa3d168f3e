/*
 * Takes a new client through the whole registration, in the order in which the app asks, up to the
 * pension that they chose at the start. At the end it reads the platform's record, to see how the
 * typed values were turned into stored ones.
 */
import { back, platform, press, see, seeNo, signIn, type } from './steps'

test('a new client registers, and comes to the pension’s declarations', async () => {
  await signIn('nina')
  await press('Open a Self Invested Personal Pension', 'Continue')
  await see('What you need to remember')
  await press('Continue')
  await see('Finish registration to start investing with Brimvale')
  await press('Continue', 'Male')
  await type('First name', 'JEAN-LUC')
  await type('Last name', 'van der berg')
  await type('Date of birth', '01021990')
  await type('phone-field', '07700900555')
  await press('Continue', 'postcode-field')
  await type('search-field', 'ST1')
  await press('postcode-ST1 1AA', /^1 .*, ST1 1AA$/)
  await type('Years', '3')
  await press('Continue')

  await see('Provide tax information')
  await back()
  await see('Residential address')
  // Nothing is typed again after going back, so the address must have been kept.
  await press('Continue')
  for (const field of ['citizenship-country-field', 'tax-residence-country-field']) {
    await press(field)
    await type('search-field', 'uk')
    await press('country-2635167')
    // Both countries are searched in a field of the same name, so the first search has to be gone
    // before the next begins.
    await seeNo('search-field')
  }
  await type('UK National Insurance number', 'ab 12 34 56 c')
  await press('Continue')

  await type('Sort code', '123456')
  await type('Account number', '12345678')
  await press('Continue', 'source-wealth-field', 'Savings', 'employment-status-field', 'Employed')
  await press('Continue', 'confirm-checkbox', 'Continue')
  await see('Registration complete')
  await press('Continue', 'Skip')
  await see('Pension Plan Declarations')

  const { client, owner } = await platform.control<Record<string, object>>('clients/nina@example.com')
  expect(client).toMatchObject({ state: 'APPROVED', wealth_source: 'SAVINGS' })
  // The name typed in capitals is stored as 'Jean-Luc', and 3 years at the address as 3 × 12 = 36
  // months.
  expect(owner).toMatchObject({ first_name: 'Jean-Luc', addresses: [{ months_at_address: 36 }] })
})

import { back, platform, press, see, seeNo, signIn } from './steps'

test('a client signs the two pages of the pension declarations', async () => {
  await signIn('ben')
  await press('Open a Self Invested Personal Pension', 'Continue')
  await see('What you need to remember')
  await press('Continue')
  await see('General SIPP Declaration')
  await seeNo('What you need to remember')
  await press(/^I confirm/, 'Continue')
  await see('Contribution Declarations')
  await press(/^I confirm/, 'Continue')
  await see('Do it yourself')
  expect(await platform.requests({ path: '/client/declaration/sign/' })).toMatchObject([
    { body: { declaration: 'SIPP' } },
  ])
})

test('back passes over a signed declaration, and the service is asked anew for another account', async () => {
  await signIn('ben')
  await press('Create Portfolio or Transfer', 'Create portfolio', 'Tax-free', /^I confirm/, 'Continue')
  await press('Managed for you')
  await see('Which portfolio is right for you?')
  await back()
  await see('Choose investment service')
  await back()
  await see('Select an account')
  await press('General account')
  await see('Choose investment service')
})

import { platform, press, see, seeNo, signIn } from './steps'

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

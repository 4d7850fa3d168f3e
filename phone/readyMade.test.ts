import { platform, press, see, signIn, type } from './steps'

test('a client finds a Morrowfold portfolio in the range, and opens it with a lump sum', async () => {
  await signIn()
  await press('etf-range', 'preset-card-22')
  await see('Annualised return')
  await press('Invest now', 'investmentKnowledge-yes', 'financialSituation-yes', 'investmentObjectives-yes')
  await press('I’ve read', 'Confirm', 'Add a lump sum')
  await type('Amount', '1500')
  await press('Continue', 'General account')
  await see(/How do you want to fund/)
  expect(await platform.requests({ method: 'POST', path: '/portfolios/' })).toMatchObject([
    { body: { regulatory_type: 'GIA', preset: 22 } },
  ])
})

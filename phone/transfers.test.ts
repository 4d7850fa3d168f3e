import { phone, platform, press, see, signIn, type } from './steps'

test('a client brings an ISA over, and is handed to the form to sign', async () => {
  await signIn()
  await press('portfolio-15', 'Complete online form', 'Submit')
  await see('Please select a provider or enter a custom one')
  await press('Existing ISA provider', 'Harbour Savings')
  await type('ISA account or reference number', 'HS-1')
  await press('transfer-type', 'Part of my ISA with this provider')
  await press('Yes, transfer part of my previous tax years’ ISA')
  await type('Amount from previous tax years', '250.50')
  await press(/^I confirm I have accurately/, 'Submit')
  await see('Final Step Required')
  await press('Go to final step')
  await see('Harbour Savings HS-1')
  expect(phone.opened).toHaveLength(1)
  const sent = await platform.requests({ path: '/portfolios/transfer-isa/' })
  expect(sent).toMatchObject([
    { body: { portfolio_id: 15, isa_provider_id: 4, previous_years_amount: '250.50' } },
  ])
})

/*
 * Takes transfers of ISAs and pensions through the app, and breaks in with lost answers, links,
 * the lock and restarts. An application must not be sent twice by mistake, and a form that is
 * still to be signed must not get lost. `phone.opened` lists the web pages opened so far,
 * `phone.page` is the one that lies open, and `phone.alerts` holds the questions still to be
 * answered.
 */
import {
  answer,
  findNative,
  holdAnswer,
  lookAtPage,
  openLink,
  phone,
  platform,
  press,
  pressInOptions,
  report,
  restart,
  see,
  seeNo,
  signIn,
  stayAway,
  testOn,
  type,
  typePasscode,
  until,
  untilDrawn,
} from './steps'

const path = '/portfolios/transfer-isa/'

test('a client brings an ISA over, and is handed to the form to sign', async () => {
  await signIn()
  // Submits the untouched form first. It has to ask for a provider and send nothing, which the
  // single request at the end confirms.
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
  await lookAtPage()
  await see('Harbour Savings HS-1')
  expect(phone.opened).toHaveLength(1)
  expect(phone.alerts).toEqual([])
  // `toMatchObject` also compares the length of an array, so exactly one request was sent. The
  // amount goes out as text, and 250.50 keeps its last zero.
  const sent = await platform.requests({ path })
  expect(sent).toMatchObject([
    { body: { portfolio_id: 15, isa_provider_id: 4, previous_years_amount: '250.50' } },
  ])
})

/** Applies for a transfer from a provider who wants a form signed. */
const applyForISA = async (account: string) => {
  await press('Existing ISA provider', 'Harbour Savings')
  await type('ISA account or reference number', account)
  await press('transfer-type', 'All of my ISA with this provider')
  await press(/^I confirm I have accurately/, 'Submit')
}

test('after a lost answer the client is told to ask for the form to sign, and can’t apply twice', async () => {
  await signIn()
  // `times: 2` covers HS-1 here and HS-2 further down: the platform carries both out, and the app
  // hears of neither.
  await platform.control('rules', { path, status: 0, carryOut: true, times: 2 })
  await press('portfolio-15', 'Complete online form')
  await applyForISA('HS-1')
  await see(/may need a signed form/)
  await press('Contact us')
  await lookAtPage()
  await press('Continue')
  await see('Harbour Savings HS-1')

  // This time nothing can be loaded either, and the client tries again with another destination.
  await pressInOptions('Transfer an ISA')
  await see('transfer-isa-form')
  await platform.control('rules', { method: 'GET', path: '/portfolios/', status: 0, times: 99 })
  await applyForISA('HS-2')
  await see('Something went wrong')
  await platform.control('rules', undefined, 'DELETE')
  // Another destination makes this look like a new application, but the one for HS-2 has already
  // been carried out.
  await press('transfer-destination', /^Create new DIY portfolio/, 'Submit')
  await answer('ISA Transfer Submitted', 'Close')
  await see('Harbour Savings HS-2')
  await seeNo('Submit')
  // One for HS-1 and one for HS-2. The last "Submit" must not have become a third.
  expect(await platform.requests({ path })).toHaveLength(2)
})

test('a link that takes the client away from the last step leaves them the form to sign', async () => {
  const ofManagedISA = { data_confirmed: new Date().toISOString(), isa: { transferring_in_process: true } }
  await platform.control('clients/anna@example.com', { portfolios: { 18: ofManagedISA } }, 'PATCH')
  await signIn()
  await press('portfolio-18', 'Complete online form', 'transfer-destination', /^Rainy day/)
  await applyForISA('HS-1')
  await see('Go to final step')
  openLink('brimvale://dashboard/portfolio/12/')
  // The link has led away from the page with the last step, so the offer comes as a question of
  // the phone itself.
  await answer('Final Step Required', 'Go to final step')
  await until('the form', () => phone.opened.length === 1)
})

testOn('ios', 'neither a link nor the lock costs a client the form that lies over the app', async () => {
  await signIn()
  await press('portfolio-15', 'Complete online form')
  await applyForISA('HS-1')
  await press('Go to final step')
  await see('Harbour Savings HS-1')
  openLink('brimvale://dashboard/portfolio/12/')
  await see('Global growth')
  // The app underneath has moved on to portfolio 12, while the form still lies open above it.
  expect(phone.page).not.toBeNull()
  // The lock, unlike the link, does put the form away. After the passcode it comes back without
  // another press.
  await stayAway()
  expect(phone.page).toBeNull()
  await typePasscode()
  await until('the form to come back', () => phone.page)
})

testOn('ios', 'a form that ends with the app is offered again, until the client has closed it', async () => {
  await signIn()
  await press('portfolio-15', 'Complete online form')
  await applyForISA('HS-1')
  await press('Go to final step')
  await see('Harbour Savings HS-1')
  // The app ends while the form is open, so the offer after the passcode has to come from what was
  // saved.
  await restart()
  await typePasscode()
  await press('Go to final step')
  await lookAtPage()
  await see('Harbour Savings HS-1')
  await restart()
  await typePasscode()
  await press('portfolio-15')
  await see('Harbour Savings HS-1')
  // Opened once before the first restart and once after it. The client closed it the second time,
  // so the second restart adds none.
  expect(phone.opened).toHaveLength(2)
})

test('a client whom the lock and a link take away during the request is told, and gets the form after the passcode', async () => {
  await signIn()
  await press('portfolio-15')
  await see('Complete online form')
  // The form doesn't wait for the reload of the portfolio.
  await press('Options')
  const endReload = await holdAnswer('GET /portfolios/15/', () => press('Transfer an ISA'))
  await see('transfer-isa-form')
  // The form has opened without this answer. It is let go now, so that only the application itself
  // is held from here on.
  endReload()

  const release = await holdAnswer(`POST ${path}`, () => applyForISA('HS-1'))
  await stayAway()
  openLink('brimvale://dashboard/etfs/')
  // The linked page is drawn beneath the lock, where `see` couldn't reach it. Only then is the
  // answer released, so that it meets an app that is both locked and on another page.
  await untilDrawn('preset-card-22')
  release()
  await see('ISA Transfer Submitted')
  // While the app is locked it only tells of the transfer. The question about the form has to wait
  // for the passcode.
  expect(phone.alerts).toEqual([])
  await typePasscode()
  await answer('Final Step Required', 'Go to final step')
  await until('the form', () => phone.opened.length === 1)
  expect(await platform.requests({ path })).toHaveLength(1)
})

test('a pension that was asked for is known though the reload fails', async () => {
  await signIn()
  await press('Transfer a pension', 'Existing pension provider', 'Vanguard')
  await type('Pension reference number', '1234567')
  await type('Amount to be transferred', '1500')
  // This path fails nine times from here on, so the reference found at the end can't have been
  // loaded from it.
  await platform.control('rules', { path: '/nominees-transfers/requests/', status: 0, times: 9 })
  await press('Transfer your pension as cash', /^I understand and agree with the terms/, 'Submit')
  // Waits until the form has gone, or the reference number found below might be the one just
  // typed.
  await seeNo('Submit')
  await press('Transfer a pension')
  await see('Reference number: 1234567')
})

test('the link to the ETFs leaves the pension form as it was', async () => {
  await signIn()
  await press('Transfer a pension', 'Existing pension provider', 'Vanguard')
  await type('Pension reference number', '1234567')
  // A link within a text: `press` would reach only the view around the text.
  report(await see('ETF'), 'onPress')
  await seeNo('transfer-sipp-form')
  // Leaves the ETFs by the dashboard and opens the form anew. Both the number typed and the
  // provider chosen must still be there.
  await press('Dashboard', 'Transfer a pension')
  expect((await findNative('TextInput', 'Pension reference number')).props.value).toBe('1234567')
  await see('Existing pension provider, Vanguard')
})

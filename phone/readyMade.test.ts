/*
 * Buys a ready-made portfolio with a lump sum, and checks both the request that creates it and the
 * events reported on the way.
 */
import { platform, press, see, signIn, type, watchEvents } from './steps'

test('a client finds a Morrowfold portfolio in the range, and opens it with a lump sum', async () => {
  await signIn()
  // Watches from here on, after the sign-in and before the first press that counts.
  const getEvents = watchEvents()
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
  const about = { manage_type: 'SELF_SELECTED', preset: 'Morrowfold 40% Equity' }
  const events = {
    mf_portfolio_selected: [about],
    mf_invest_now_clicked: [about],
    mf_terms_confirm: [{ ...about, answers: 'yes,yes,yes' }],
    sp_investnow_sp_or_ls_opened: [about],
    sp_investnow_ls_clicked: [undefined],
    sp_ls_amount_submitted: [{ ...about, amount: '1500' }],
    view_cart: [],
  }
  // Looks up just the names in the table. An empty list demands that the event did not come, and
  // [undefined] that it came once without details.
  expect(Object.fromEntries(Object.keys(events).map((name) => [name, getEvents(name)]))).toEqual(events)
})

/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

const ROOT = 'http://127.0.0.1'
const BACK = 'brimvale://true-layer/back?portfolioId=12'

const open = () => {
  const platform = openPlatform()
  const press = async (address: string, decision: string) => {
    const form = new FormData()
    form.append('decision', decision)
    return platform.ask(ROOT + new URL(address).pathname, 'POST', form)
  }
  const show = (address: string) => platform.ask(ROOT + new URL(address).pathname, 'GET')
  const decide = (body: object) => platform.ask(`${ROOT}/__control/bank`, 'POST', body)
  return { ...platform, anna: platform.as('anna'), press, show, decide }
}

/** The id of a request, by the address of the bank's page. */
const idOf = (address: string) => new URL(address).pathname.split('/').at(-2)

const payment = { goal_id: 12, bank_account_id: 1, redirect_uri: BACK, amount: '75.50' }

test('a payment approved on the bank’s page arrives once and leads back to the app', async () => {
  const { anna, press, show } = open()
  const { body: opened } = await anna.post('/open-banking/payments/', payment)
  const status = async () => (await anna.get(`/open-banking/payments/${idOf(opened.auth_uri)}/`)).body.state
  expect((await show(opened.auth_uri)).body).toMatch(/Firthbank[\s\S]*£75\.50[\s\S]*Approve[\s\S]*Reject/)
  expect(await status()).toBe('RUNNING')

  const back = await press(opened.auth_uri, 'approve')
  expect([back.status, back.headers.get('location')]).toEqual([303, `${BACK}&id=${idOf(opened.auth_uri)}`])
  await press(opened.auth_uri, 'reject')
  expect((await show(opened.auth_uri)).body).toContain('This request has been completed')
  expect([await status(), await status(), await status()]).toEqual(['RUNNING', 'EXECUTED', 'EXECUTED'])
  expect((await anna.get('/portfolios/12/')).body.total_cash).toBe('325.50')
})

test('a rejected payment moves nothing', async () => {
  const { anna, press } = open()
  const { body: opened } = await anna.post('/open-banking/payments/', payment)
  await press(opened.auth_uri, 'reject')
  await anna.get(`/open-banking/payments/${idOf(opened.auth_uri)}/`)
  expect((await anna.get(`/open-banking/payments/${idOf(opened.auth_uri)}/`)).body.state).toBe('REJECTED')
  expect((await anna.get('/portfolios/12/')).body.total_cash).toBe('250.00')
})

test('a linked bank account is approved, or waits for its statement when a test says so', async () => {
  const { anna, decide } = open()
  for (const awaiting of [false, true]) {
    const { body: opened } = await anna.post('/open-banking/data/', { redirect_uri: BACK })
    const { body: decided } = await decide({ approve: true, awaiting })
    expect(decided).toEqual({ return_uri: `${BACK}&id=${idOf(opened.auth_uri)}` })
  }
  const { body: accounts } = await anna.get('/bank-accounts/?isTrueLayer=1')
  expect(accounts.slice(3)).toMatchObject([
    { sort_code: '04-00-11', account_number: '90000001', state: 'APPROVED', is_nominated: false },
    { sort_code: '04-00-12', account_number: '90000002', state: 'AWAITING_APPROVAL' },
  ])
})

test('once it has been approved, the account that waited for its statement pays like the others', async () => {
  const { ask, anna, decide } = open()
  const statement = new FormData()
  statement.append('bank_statement', new Blob(['statement'], { type: 'image/jpeg' }), 'statement.jpg')
  await anna.post('/bank-accounts/3/files/', statement)
  await ask(`${ROOT}/carry-out/`, 'POST')
  expect((await anna.get('/open-banking/bank_account/check/?bank_account_id=3')).status).toBe(200)
  await anna.post('/open-banking/payments/', { ...payment, goal_id: 3, bank_account_id: 3 })
  await decide({ approve: true })
  // £500 were announced.
  expect((await anna.get('/portfolios/3/')).body.total_cash).toBe('2575.50')
})

test('a savings plan starts at once within the mandate, else after the bank’s word', async () => {
  const { anna, decide } = open()
  const plan = {
    portfolio_id: 14,
    frequency: 'MONTHLY',
    day_of_month: '3',
    is_confirm: true,
    return_uri: BACK,
  }
  const save = async (amount: string) =>
    (await anna.post('/open-banking/recurring/', { ...plan, amount })).body
  const amounts = async () =>
    (await anna.get('/recurring-payments/')).body.open_banking.map((each: { amount: string }) => each.amount)

  expect(await save('250.99')).toEqual({ status: 'successful' })
  expect((await save('251.00')).status).toBe('need_authorise')
  expect(await amounts()).toEqual(['25.99', '250.99'])
  const { body } = await decide({ approve: true })
  const id = new URL(body.return_uri).searchParams.get('mandate_id')
  const statuses = []
  for (const _ of [1, 2])
    statuses.push((await anna.get(`/open-banking/recurring/mandates/${id}/`)).body.status)
  expect(statuses).toEqual(['RUNNING', 'AUTHORIZED'])
  expect(await amounts()).toEqual(['25.99', '250.99', '251.00'])
})

test('the day that a plan doesn’t use may be anything that was typed', async () => {
  const { anna } = open()
  const wish = { portfolio_id: 14, amount: '20.', is_confirm: true, return_uri: BACK, start_day_week: '5' }
  await anna.post('/open-banking/recurring/', { ...wish, frequency: 'WEEKLY', day_of_month: '45' })
  await anna.post('/open-banking/recurring/', { ...wish, frequency: 'MONTHLY', day_of_month: '28' })
  const { body } = await anna.get('/recurring-payments/')
  expect(body.open_banking.slice(1)).toMatchObject([
    { amount: '20.00', start_day_week: 5, day_of_month: null },
    { amount: '20.00', start_day_week: null, day_of_month: 28 },
  ])
})

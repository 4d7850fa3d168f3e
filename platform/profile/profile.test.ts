/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

const codesOf = (panels: { code: string }[]) => panels.map(({ code }) => code).sort()

test('a client registers from nothing to approved', async () => {
  const platform = openPlatform()
  const { body: tokens } = await platform.ask('http://127.0.0.1/api/v0.31/client/', 'POST', {
    type: 'INDIVIDUAL',
    email: 'zoe@example.com',
    password: 'secret',
    agreed_with_privacy_policy: '1',
    agreed_with_promo_notifications: true,
    client_id: 'app',
  })
  expect(tokens).toMatchObject({ id: 8, scope: 'fully_authorised' })
  const zoe = platform.as('zoe')
  expect((await zoe.get('/client/')).body).toMatchObject({ state: 'NEW', reference: 'C-1008' })
  expect((await zoe.get('/notifications/')).body).toContainEqual({ type: 'PROMO', enabled: true })
  expect((await zoe.get('/portfolios/')).body).toMatchObject([{ title: 'Cash', state: 'APPROVED' }])

  await zoe.post('/contacts/', {
    first_name: 'Zoe',
    last_name: 'Example',
    gender: 'FEMALE',
    birthday: '1990-03-03',
    phone: '+447700900888',
  })
  const [owner] = (await zoe.get('/contacts/')).body
  // Tomorrow is her birthday.
  expect(owner).toMatchObject({ role: 'OWNER', age: 35, email: 'zoe@example.com', phone_verified: false })
  expect((await zoe.get('/client/')).body.state).toBe('NOT_COMPLETED')

  const address = { street: '1 High Street', city: 'York', postcode: 'YO1 7HH', country: 2635167 }
  await zoe.put(`/contacts/${owner.id}/addresses/`, [
    { ...address, street: 'Before', years: 2, months: 3 },
    { ...address, is_current: true, months_at_address: 12 },
  ])
  await zoe.post(`/contacts/${owner.id}/addresses/`, { ...address, street: 'New', years: '', months: '' })
  const [contact] = (await zoe.get('/contacts/')).body
  expect(
    contact.addresses.map((each: Record<string, unknown>) => [
      each.street,
      each.is_current,
      each.months_at_address,
    ]),
  ).toEqual([
    ['New', true, 0],
    ['1 High Street', false, 12],
    ['Before', false, 27],
  ])

  const { body: waiting } = await zoe.post('/portfolios/', { regulatory_type: 'GIA', manage_type: 'DIY' })
  expect((await zoe.patch(`/portfolios/${waiting.id}/`, { completed: true })).body.state).toBe('COMPLETED')
  expect((await zoe.patch('/client/', { completed: true })).body.state).toBe('APPROVED')
  expect((await zoe.get(`/portfolios/${waiting.id}/`)).body.state).toBe('APPROVED')
})

test('a check is decided at the second question, and begins anew with new details', async () => {
  const milo = openPlatform().as('milo')
  const ask = async () => (await milo.get('/id_check/identity/status/41/')).body
  await milo.patch('/contacts/41/', { national_insurance_number: 'AB123456C' })
  expect(await ask()).toEqual({ status: 'RUNNING', result: null })
  expect(await ask()).toEqual({ status: 'complete', result: 'pass' })
  milo.account.profile.overrides.checks.identity = 'fail'
  await milo.patch('/contacts/41/', { national_insurance_number: 'AB123456D' })
  expect(await ask()).toEqual({ status: 'RUNNING', result: null })
  expect(await ask()).toEqual({ status: 'complete', result: 'fail' })
})

test('each client sees the panels that there is a reason for', async () => {
  const platform = openPlatform()
  const panels = async (name: string, query = '') =>
    codesOf((await platform.as(name).get(`/notifications/panels/${query}`)).body)
  const { items } = (await platform.as('anna').get('/transactions/?types=topup')).body
  const topup = items.find((item: { state: string }) => item.state === 'RUNNING')

  expect(await panels('anna')).toEqual(['add-funds', 'orders-14', 'stories', `topup-${topup.id}`])
  expect(await panels('anna', '?scope=PORTFOLIO&portfolio_id=14')).toEqual(['orders-14'])
  expect(await panels('ben')).toEqual(['claim-bonus', 'isa-transfer', 'tfa-deadline'])
  expect(await panels('nina')).toEqual(['setup-account', 'verify-email'])
  expect(await panels('milo')).toEqual(['setup-account'])
  expect(await panels('olive')).toEqual([])
})

test('a panel goes with its reason or when it is closed', async () => {
  const platform = openPlatform()
  const [anna, ben] = [platform.as('anna'), platform.as('ben')]
  const codes = async ({ get }: typeof anna) => codesOf((await get('/notifications/panels/')).body)

  expect((await ben.post('/bonuses/claim/', {})).body).toEqual({ amount: '50.00' })
  expect((await ben.get('/portfolios/31/')).body.total_cash).toBe('550.00')
  expect((await ben.get('/bonuses/?state=NEW')).body).toEqual([])
  await ben.post('/notifications/close-panel/tfa-deadline/')
  await ben.post('/notifications/close-panel/tfa-deadline/')
  expect(await codes(ben)).toEqual(['isa-transfer'])

  const close = () => anna.post('/notifications/close-panel/transfers-from-nominess/', { isa_transfer_id: 1 })
  expect([(await close()).status, (await close()).status]).toEqual([200, 200])
  expect((await anna.get('/portfolios/15/transfers-from-nominess/')).body).toEqual([])

  const answers = [
    { id: null, question_id: 204, goal_id: 18, answer_ids: [2042], value: null, question: {} },
    { id: null, question_id: 206, goal_id: 18, answer_ids: [2064], value: null },
  ]
  anna.account.profile.ownPanels = ['yearly-review']
  expect(await codes(anna)).toContain('yearly-review')
  await anna.delete('/questionnaire/client_answers/?goal_id=18')
  await anna.post('/questionnaire/client_answers_batch/', { goal_id: 18, answers })
  expect(await codes(anna)).not.toContain('yearly-review')
  expect((await anna.get('/portfolios/18/')).body).toMatchObject({ preset: 9, preset_recommended: 9 })

  // A changed e-mail has to be verified again, whatever was closed before.
  await anna.post('/notifications/close-panel/verify-email/')
  await anna.patch('/contacts/11/', { email: 'anna@example.org' })
  expect(await codes(anna)).toContain('verify-email')
  expect((await anna.get('/client/')).body.email).toBe('anna@example.org')
})

test.each([
  [[2042, 2061], 3],
  [[2043, 2062], 5],
  [[2042, 2063], 7],
  [[2043, 2064], 9],
  [[2041, 2064], undefined],
  [[2043], undefined],
  [[2064], undefined],
])('the answers %j lead to preset %p', async (ids, preset) => {
  const answers = ids.map((id) => ({ question_id: Math.floor(id / 10), answer_ids: [id], value: null }))
  const wish = { client_type: 'INDIVIDUAL', regulatory_type: 'ISA', preset_type: 'GROWTH', answers }
  const { body } = await openPlatform().as('anna').post('/questionnaire/recommended_preset/', wish)
  expect(body).toEqual({ preset_recommended_id: preset })
})

test('the presets that the seeds recommend are those of the stored answers', async () => {
  const platform = openPlatform()
  for (const [name, id, preset] of [
    ['anna', 16, 5],
    ['anna', 17, 3],
    ['anna', 18, 7],
    ['milo', 52, 5],
    ['olive', 63, 5],
  ] as const) {
    const client = platform.as(name)
    expect((await client.get(`/portfolios/${id}/`)).body.preset_recommended).toBe(preset)
    expect((await client.get(`/portfolios/recommended/${id}/10/`)).body).toEqual({
      preset_recommended: preset,
    })
  }
})

test('a report can be read once time has passed', async () => {
  const platform = openPlatform()
  const anna = platform.as('anna')
  const wish = { type: 'TRANSACTIONS', format: 'CSV', portfolio_ids: [12], date_from: '2026-01-01' }
  await anna.post('/reports/request/', wish)
  expect((await anna.get('/reports/')).body[0]).toMatchObject({
    format: 'CSV',
    is_generated: false,
    url: null,
  })
  await platform.ask('http://127.0.0.1/__control/settle', 'POST', { email: 'anna@example.com' })
  const { body: reports } = await anna.get('/reports/')
  const urls = reports.map(({ url }: { url: string | null }) => url)
  expect(new Set(urls).size).toBe(6)
  expect(urls).not.toContain(null)
  expect((await platform.ask(`http://127.0.0.1/${urls[0]}`, 'GET')).status).toBe(200)
})

/** Orders a report, and opens it once it is ready. */
const readCSV = async (platform: ReturnType<typeof openPlatform>, name: string, wish: object) => {
  const client = platform.as(name)
  await client.post('/reports/request/', { format: 'CSV', ...wish })
  await platform.ask('http://127.0.0.1/__control/settle', 'POST', { email: `${name}@example.com` })
  const { body: reports } = await client.get('/reports/')
  return (await platform.ask(`http://127.0.0.1/${reports[0].url}`, 'GET')).body
}

test.each([
  [{ type: 'TRANSACTIONS', portfolio_ids: [12, 15] }, 'portfolio_id=12&portfolio_id=15'],
  // Neither an ISA nor a pension pays tax.
  [
    { type: 'TAX' },
    `types=income&types=sales&${[12, 13, 14, 16, 25].map((id) => `portfolio_id=${id}`).join('&')}`,
  ],
])('the report %j lists its transactions, oldest first', async (wish, query) => {
  const platform = openPlatform()
  const days = { date_from: '2025-12-02', date_to: '2025-12-31' }
  const [heads, ...lines] = (await readCSV(platform, 'anna', { ...wish, ...days })).trimEnd().split('\r\n')
  expect(heads).toBe('Date,Description,Credit,Debit')
  const { body } = await platform.as('anna').get(`/transactions/?${new URLSearchParams(days)}&${query}`)
  expect(lines.length).toBeGreaterThan(1)
  expect(lines).toEqual(
    body.items
      .map(({ created, title, credit, debit }: Record<string, string>) =>
        [created?.slice(0, 10), title, credit, debit].join(),
      )
      .reverse(),
  )
})

test('each client opens their own report, in which a name may have commas and quotes', async () => {
  const platform = openPlatform()
  const securities = { 1: { title: 'World, "All" Equity' } }
  await platform.ask('http://127.0.0.1/__control/platform', 'PATCH', { securities })
  const ben = platform.as('ben')
  const sale = { portfolio_id: 32, type: 'SELL', amount: '10.00' }
  await ben.post(`/pending_orders/${(await ben.post('/pending_orders/', sale)).body.id}/submit/`)
  const today = { type: 'TRANSACTIONS', date_from: '2026-03-02', date_to: '2026-03-02' }
  expect(await readCSV(platform, 'ben', today)).toBe(
    'Date,Description,Credit,Debit\r\n2026-03-02,"Sold World, ""All"" Equity",10.00,0.00\r\n',
  )
  expect(await readCSV(platform, 'tara', today)).toBe('Date,Description,Credit,Debit\r\n')
})

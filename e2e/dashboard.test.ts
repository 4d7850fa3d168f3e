import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { press, refresh } from './find'
import { receiveTransfer } from './funding'
import { expect, test } from './journey'
import { longPress } from './press'

const card = (app: Page, id: number) => app.getByTestId(`portfolio-${id}`)

/** The ids of the cards, from the top. */
const getOrder = (app: Page) =>
  app
    .getByTestId(/^portfolio-\d+$/)
    .evaluateAll((cards) => cards.map((element) => Number(element.dataset.testid?.split('-')[1])))

const settings = { method: 'PATCH', path: '/portfolios/display-settings/' }

test('a client reads what they have, in all and in each portfolio', async ({ app, platform }) => {
  const allowances = {
    isa: { remaining_allowance: '16690.00' },
    sipp: {
      total_allowance: '60000.00',
      topups_contribution: '5200.00',
      rebates_contribution: '1300.00',
      remaining_allowance: '53500.00',
    },
  }
  await platform.control('clients/anna@example.com', { allowances }, 'PATCH')
  await signIn(app)
  await expect(app.getByLabel('£29,365.42')).toBeVisible()
  await expect(app.getByText('+£1,795.42')).toBeVisible()
  expect(await getOrder(app)).toEqual([3, 16, 17, 25, 12, 13, 14, 4, 18, 20, 15, 5, 19, 24])

  const cards: [number, string[]][] = [
    [3, ['Cash', 'General cash', '£2,000.00']],
    [12, ['Global growth', 'Self-managed', '£1,484.57', '+£84.57 (+6.04%)', 'Savings Plan £25 a week']],
    [15, ['Rainy day', '£1,700.25', '+£100.25 (+6.27%)', 'ISA transfer in progress']],
    [16, ['Growth 5', 'Managed by Brimvale', '£5,200.00', '+£400 (+8.33%)', 'Savings Plan £100 a month']],
    [19, ['Growth 7', 'Retirement Portfolio by BV', '£6,400.00']],
    [20, ['Morrowfold 60% Equity', 'Picked by you, managed by BV', '£1,020.00']],
  ]
  for (const [id, texts] of cards) {
    for (const text of texts) await expect(card(app, id)).toContainText(text)
  }
  await expect(app.getByText('Remaining allowance £16,690')).toBeVisible()

  await app.getByRole('button', { name: 'Allowance £60,000' }).click()
  for (const figure of ['£60,000.00', '£1,300.00', '£53,500.00'])
    await expect(app.getByText(figure, { exact: true })).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(app.getByText('£53,500.00')).toBeHidden()
  await expect(app.getByText('Total balance')).not.toBeInViewport()
  // The header has gone with the page, and leaves no band that cuts it.
  await expect(app.getByTestId('refresh')).not.toBeInViewport()
  await app.getByTestId('dashboard').click()
  await expect(app.getByText('Total balance')).toBeInViewport()
})

test('who has just signed up sees their empty account, and the ways to begin', async ({ app }) => {
  await signIn(app, 'nina')
  await expect(app.getByText('Total balance')).toBeVisible()
  await expect(card(app, 41)).toContainText('£0')
  for (const name of ['Refresh', 'Profile', 'Create General portfolio', 'Open an ISA'])
    await expect(app.getByRole('button', { name })).toBeVisible()
  await expect(app.getByRole('tab')).toHaveCount(3)
})

test('a card opens its portfolio, and one whose holdings have changed says so over it', async ({ app }) => {
  await signIn(app)
  await card(app, 12).click()
  await expect(app.getByText('Portfolio balance')).toBeVisible()
  await expect(app.getByText('Holdings in your portfolio have changed')).toBeHidden()
  await app.goBack()
  await card(app, 13).click()
  await expect(app.getByText('Holdings in your portfolio have changed')).toBeVisible()
  await app.getByText('Close', { exact: true }).click()
  await expect(app.getByText('Portfolio balance')).toBeVisible()
})

test('portfolios and accounts stay where the client has moved them, and out of sight when hidden', async ({
  app,
  platform,
}) => {
  const emptied = { available_balance: '0.00', is_deletable: false }
  await platform.control('clients/anna@example.com', { portfolios: { 25: emptied } }, 'PATCH')
  await signIn(app)

  await longPress(card(app, 12))
  await app.getByText('Move portfolio up').click()
  await expect(app.getByText('"Global growth" is moved up')).toBeVisible()
  await expect.poll(() => getOrder(app)).toEqual([3, 16, 17, 12, 25, 13, 14, 4, 18, 20, 15, 5, 19, 24])

  await longPress(card(app, 25))
  await app.getByText('Hide', { exact: true }).click()
  await expect(card(app, 25)).toBeHidden()

  await longPress(app.getByRole('heading', { name: 'ISA' }))
  await app.getByText('Move account up').click()
  await expect(app.getByText('"ISA" moved up')).toBeVisible()

  const arranged = [4, 18, 20, 15, 3, 16, 17, 12, 13, 14, 5, 19, 24]
  expect(await getOrder(app)).toEqual(arranged)
  const ids = [3, 16, 17, 12, 25, 13, 14]
  // Each change waits for the answer to the one before.
  await expect.poll(() => platform.requests(settings)).toHaveLength(3)
  expect((await platform.requests(settings)).map(({ body }) => body)).toEqual([
    { portfolios: Object.fromEntries(ids.map((id, position) => [id, { position, is_hidden: false }])) },
    { portfolios: { 25: { position: null, is_hidden: true } } },
    {
      regulatory_types: { ISA: { position: 0 }, GIA: { position: 1 }, SIPP: { position: 2 } },
      portfolios: {},
    },
  ])

  await platform.control('requests', undefined, 'DELETE')
  await app.reload()
  await typePasscode(app)
  await expect.poll(() => platform.requests({ path: '/portfolios/' })).toHaveLength(1)
  await expect.poll(() => getOrder(app)).toEqual(arranged)
})

test('a portfolio with a savings plan stays; an unused one goes when the client says so', async ({
  app,
  platform,
}) => {
  const portfolios = {
    16: { available_balance: '0.00' },
    23: { display: { is_hidden: false, position: null, regulatory_type_position: 0 } },
  }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  await signIn(app)

  await longPress(card(app, 16))
  await app.getByText('Hide', { exact: true }).click()
  await expect(app.getByText('there is a Savings Plan set up for it')).toBeVisible()
  await app.getByRole('button', { name: 'OK' }).click()
  await expect(card(app, 16)).toBeVisible()
  expect(await platform.requests(settings)).toEqual([])

  await longPress(card(app, 23))
  await app.getByText('Delete', { exact: true }).click()
  await app.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click()
  await expect(card(app, 23)).toBeHidden()
  await expect.poll(() => platform.requests({ method: 'DELETE', path: '/portfolios/23/' })).toHaveLength(1)
})

test('a refresh brings new figures; one that fails says so and leaves the old ones', async ({
  app,
  platform,
}) => {
  const setBalance = (current_balance: string) =>
    platform.control('clients/anna@example.com', { portfolios: { 12: { current_balance } } }, 'PATCH')
  await signIn(app)
  await expect(card(app, 12)).toContainText('£1,484.57')

  // What the dashboard offers depends on these two.
  const countAsked = () =>
    Promise.all(['/client/', '/features/'].map(async (path) => (await platform.requests({ path })).length))
  const asked = await countAsked()
  await setBalance('1584.57')
  await app.getByTestId('refresh').click()
  await expect(card(app, 12)).toContainText('£1,584.57')
  await expect(app.getByLabel('£29,465.42')).toBeVisible()
  await expect(app.getByTestId('refresh')).toBeEnabled()
  expect(await countAsked()).toEqual(asked.map((count) => count + 1))

  await setBalance('2.00')
  await platform.control('rules', { path: '**', times: 999, status: 500, body: {} })
  await app.getByTestId('refresh').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(app.getByTestId('refresh')).toBeEnabled()
  await expect(card(app, 12)).toContainText('£1,584.57')
  await expect(app.getByLabel('£29,465.42')).toBeVisible()
})

test('money that a portfolio’s page tells of is in its analytics too, and the total stays the sum of the cards', async ({
  app,
  platform,
}) => {
  const balance = (text: RegExp) => app.getByText(text).filter({ visible: true }).first()
  await signIn(app)
  await card(app, 12).click()
  await press(app, 'Options', 'Analytics')
  await expect(balance(/^Portfolio balance\s*£1,484\.57$/)).toBeVisible()
  await app.goBack()

  await receiveTransfer(app, platform, 12, 500)
  await refresh(app)
  await expect(app.getByText('£1,984.57').filter({ visible: true }).first()).toBeVisible()
  await press(app, 'Options', 'Analytics')
  await expect(balance(/^Portfolio balance\s*£1,984\.57$/)).toBeVisible()
  // With as much for the cash account, of which only the dashboard can tell, and that not at once.
  await platform.control('rules', { method: 'GET', path: '/client/stats/', status: 500, body: {} })
  await press(app, 'Go back', 'Go back')
  await expect(app.getByLabel('£30,365.42')).toBeVisible()
  await expect(card(app, 3)).toContainText('£2,500.00')
})

test('money that was only moved, on another device, is on the card that has it now', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await card(app, 12).click()
  await expect(app.getByText('Portfolio balance')).toBeVisible()
  const portfolios = { 3: { current_balance: '2100.00' }, 12: { current_balance: '1384.57' } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  await refresh(app)
  await expect(app.getByText('£1,384.57').filter({ visible: true }).first()).toBeVisible()
  await press(app, 'Go back')
  await expect(card(app, 3)).toContainText('£2,100.00')
  await expect(app.getByLabel('£29,365.42')).toBeVisible()
})

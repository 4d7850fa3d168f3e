/*
 * Edits the target weights of a portfolio and checks the totals shown, what is sent to the
 * platform and where the client is afterwards. Rules at the platform, a rewritten answer or a
 * request that is held back bring about failures, decimals and delays. Changes from another device
 * are made by requests outside the page, with the authorization taken from one of the app's own.
 * Such a test therefore signs in first, and makes the change before the app is asked to go on.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, goBack } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { holdBack, untilQuiet } from './requests'

const heading = (app: Page, name: string) => app.getByRole('heading', { name }).filter({ visible: true })
/**
 * Takes the id of the security, not its place in the list: portfolio 13 has the weights 3 and 5.
 */
const weight = (app: Page, securityId: number) => app.getByTestId(`weight-${securityId}`)

const type = async (app: Page, securityId: number, keys: string) => {
  // Real keys replace the old weight one character at a time, so the app handles each step of the
  // typing, which `fill` would skip.
  await weight(app, securityId).click()
  await app.keyboard.press('ControlOrMeta+a')
  await app.keyboard.type(keys)
}

/** For a portfolio whose weights still hold. */
const editPortfolio = async (app: Page) => {
  await button(app, 'Options').click()
  await button(app, 'Edit portfolio').click()
  await expect(heading(app, 'Set portfolio weights')).toBeVisible()
}

/**
 * Serves as the base of rules and as the filter for recorded requests, so both mean the same call.
 */
const save = { method: 'PUT', path: '/portfolios/13/securities/' }
/** A browser repeats a request by itself when the connection breaks. */
const lostSave = { ...save, times: 9, status: 0, carryOut: true }
/**
 * Nine times, to outlast the app's own further tries.
 */
const failure = { method: 'GET', times: 9, status: 500, body: {} }
const failedLoads = [
  { ...failure, path: '/portfolios/13/securities/' },
  { ...failure, path: '/portfolios/13/' },
  { ...failure, path: '/portfolios/' },
]

test.describe('after a change of the holdings new weights let orders go on', () => {
  for (const [name, rules] of [
    ['at once', []],
    ['also when the portfolio fails to load', failedLoads],
    ['also when the connection breaks before the answer', [lostSave]],
    ['also when a gateway gives up on the answer', [{ ...save, status: 504, body: {}, carryOut: true }]],
  ] as const)
    test(name, async ({ app, platform }) => {
      await signIn(app)
      await openPortfolio(app, 13)
      await expect(app.getByText('Holdings in your portfolio have changed')).toBeVisible()
      await app.keyboard.press('Escape')
      await button(app, 'Invest').click()
      await button(app, 'Adjust portfolio weights').click()
      await expect(app.getByText('Weights total 0%. Adjust to 100%!')).toBeVisible()
      // The portfolio starts at 0%. Of 29.9 only 29 counts, which gives 70 + 29 = 99; one press on
      // plus then makes it 30 and the total 100.
      await type(app, 3, '70')
      await type(app, 5, '29.9')
      await expect(app.getByText('Weights total 99%. Adjust to 100%!')).toBeVisible()
      await app.getByTestId('weight-5-plus').click()

      await button(app, 'Review and continue').click()
      await app.getByText('United Kingdom').click()
      await expect(app.getByText('Weightings of region in this portfolio')).toBeVisible()
      await app.getByText('Close', { exact: true }).click()
      // Set only now, so that the pages before have loaded and just the save and what follows it
      // are hit.
      for (const rule of rules) await platform.control('rules', rule)
      // The second click must not send the weights again, which the count below checks.
      await button(app, 'Save and continue').dblclick()
      await expect(app.getByText('Target weights updated')).toBeVisible()
      const requests = await platform.requests(save)
      // Compares the object itself, so the table has to hold `lostSave` and not a copy. In that
      // case the browser may repeat the request, and the count isn't fixed.
      if (rules[0] !== lostSave) expect(requests).toHaveLength(1)
      expect(requests[0]?.body).toEqual([
        { security_id: 3, target_weight: '70' },
        { security_id: 5, target_weight: '30' },
      ])

      await button(app, 'Continue').click()
      await expect(app.getByTestId('security-3')).toContainText('£600.00')
      // Before the save this button led to the weights; now it must lead to an order.
      await button(app, 'Invest').click()
      await expect(button(app, 'Review order')).toBeVisible()
    })
})

test('weights with decimals are added exactly, and given up only when the client says so', async ({
  app,
  platform,
}) => {
  const saved = ['32.1', '33.7', '34.2']
  // In place before the sign-in, so that the first load already has the decimals.
  await app.route('**/portfolios/12/securities/', async (route) => {
    // Without the ETag, as the answer would be empty when nothing has changed.
    const { 'if-none-match': _tag, ...headers } = route.request().headers()
    const response = await route.fetch({ headers })
    const holdings: object[] = await response.json()
    // Weights go by position, so this fits a portfolio of three holdings. 32.1 + 33.7 + 34.2 is
    // exactly 100, though binary fractions can't hold these numbers exactly.
    const json = holdings.map((holding, index) => ({ ...holding, target_weight: saved[index] }))
    await route.fulfill({ response, json })
  })
  await signIn(app)
  await openPortfolio(app, 12)
  await editPortfolio(app)
  await expect(button(app, 'Review and continue')).toBeVisible()
  // Nothing has changed, so the page closes without a question.
  await button(app, 'Cancel').click()
  await expect(button(app, 'Invest')).toBeVisible()

  await editPortfolio(app)
  // Minus goes down to the next whole number: 32.1 becomes 32, and 32 + 33.7 + 34.2 = 99.9.
  await app.getByTestId('weight-1-minus').click()
  await expect(app.getByText('Weights total 99.9%. Adjust to 100%!')).toBeVisible()
  const question = app.getByRole('alertdialog')
  await button(app, 'Cancel').click()
  await expect(question).toContainText('Your portfolio changes have not been saved.')
  // This `Cancel` belongs to the question and takes back the wish to leave, so the draft of 32
  // stays.
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect(weight(app, 1)).toHaveValue('32')
  await app.keyboard.press('Escape')
  await button(app, 'Cancel').click()
  await question.getByRole('button', { name: 'OK' }).click()
  await expect(button(app, 'Invest')).toBeVisible()
  expect(await platform.requests({ method: 'PUT' })).toEqual([])
})

test.describe('an ETF that was added on another device meanwhile is kept', () => {
  // `way` lists the buttons that lead towards the weights, and `draft` is what the added ETF,
  // number 4, must show there: its saved 25, or 0 where all start over.
  for (const [portfolioId, way, draft] of [
    [12, ['Options', 'Edit portfolio'], '25'],
    [12, ['Add securities'], '25'],
    // All are set anew.
    [13, ['Adjust portfolio weights'], '0'],
  ] as const)
    test(`by "${way.at(-1)}"`, async ({ app, platform }) => {
      await signIn(app)
      await openPortfolio(app, portfolioId)
      // Otherwise a late load of the sign-in could bring the fourth ETF, or be taken for the one
      // that the button starts.
      await untilQuiet(app)
      const path = `/portfolios/${portfolioId}/securities/`
      const [listed] = await platform.requests({ path })
      // Sent outside the page, so the app isn't told of it. Four times 25 makes a valid total of
      // 100.
      const saved = await app.request.put(`${platform.url}/api/v0.31${path}`, {
        headers: { Authorization: listed!.headers.authorization! },
        data: [1, 2, 3, 4].map((security_id) => ({ security_id, target_weight: '25' })),
      })
      await expect(saved).toBeOK()

      // Holds back the new load of the holdings, so that the busy button can be seen for certain
      // before the answer arrives.
      const release = await holdBack(app, `**${path}`)
      for (const name of way) await button(app, name).click()
      await expect(button(app, way[0])).toHaveAttribute('aria-busy', 'true')
      await release()
      // This way ends at the list of ETFs, one step before the weights.
      if (way[0] === 'Add securities') await button(app, 'Review').click()
      await expect(weight(app, 4)).toHaveValue(draft)
    })
})

test('who has left the review stays where they are, and is told of the new weights', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await editPortfolio(app)
  await type(app, 1, '60')
  await type(app, 2, '20')
  await button(app, 'Review and continue').click()
  const change = { method: 'PUT', path: '/portfolios/12/securities/' }
  // So long that the answer comes only with the `release` below.
  await platform.control('rules', { ...change, delay: 600_000 })
  await button(app, 'Save and continue').click()
  // The save must be under way before the client goes back; otherwise there might be no answer to
  // come late.
  await expect.poll(() => platform.requests(change)).toHaveLength(1)
  await goBack(app)
  await expect(button(app, 'Save and continue')).toBeHidden()
  await platform.control('release', {})
  await expect(app.getByText('Target weights updated')).toBeVisible()
  // Checked after the notice, when a late answer could have moved the client on.
  await expect(heading(app, 'Set portfolio weights')).toBeVisible()
})

test('weights aren’t saved under an order that was placed on another phone meanwhile', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await editPortfolio(app)
  await type(app, 1, '60')
  await type(app, 2, '20')
  await button(app, 'Review and continue').click()

  const [signedIn] = await platform.requests({ path: '/portfolios/' })
  // Acts for the same client as the page, with the header of a request that the app made.
  const send = async (path: string, data?: object) => {
    const answer = await app.request.post(`${platform.url}/api/v0.31/pending_orders/${path}`, {
      headers: { Authorization: signedIn!.headers.authorization! },
      data,
    })
    await expect(answer).toBeOK()
    return answer.json()
  }
  const { id } = await send('', { type: 'BUY', portfolio_id: 12, cash_from: 12, amount: '250' })
  // The first call only creates the order and gives its id; the second places it.
  await send(`${id}/submit/`)
  await button(app, 'Save and continue').click()
  await expect(app.getByText("You can't make further changes to your portfolio")).toBeVisible()
  // The app must notice the order before it saves: not even a refused attempt may be on record.
  expect(await platform.requests({ method: 'PUT' })).toEqual([])
})

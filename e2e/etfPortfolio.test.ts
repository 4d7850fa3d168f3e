/*
 * Takes a client from an ETF's page into a portfolio, in a browser, and checks both what the
 * screen shows and what the platform received. The usual path is sign-in, a search that leaves one
 * card, the ETF's page, the sheet of portfolios, the weights and the save. Control calls to the
 * platform prepare its data before sign-in and its failures ahead of the step they should hit.
 * Checks on locators wait and retry, while those on recorded requests read once, so they follow a
 * check of the screen.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { getCreations, getPatches } from './createPortfolio'
import { openLink } from './device'
import { etfCards, openRange, searchField } from './etfRange'
import { button, goBack, press, text } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio } from './portfolio'
import { getBodies, holdBack } from './requests'
import { expectInSight } from './sight'

/**
 * Screens under the top one can hold a card of the same ETF, and Playwright refuses a click that
 * has two matches.
 */
const card = (app: Page, securityId: number) =>
  app.getByTestId(`universe-security-card-${securityId}`).filter({ visible: true })
const sheet = (app: Page) => app.getByRole('dialog', { name: 'Add to portfolio' })

const restriction = "You can't make further changes to your portfolio while existing orders are processing"
const ready = "You're ready to start investing!"

/**
 * The query has to narrow the list to one ETF, as "gold" does for 7. Waiting for that count keeps
 * the click from landing in the old, longer list.
 */
const find = async (app: Page, query: string, securityId: number) => {
  await searchField(app).fill(query)
  await expect(etfCards(app)).toHaveCount(1)
  await card(app, securityId).click()
}

const openETF = async (app: Page, title: string, securityId: number) => {
  await openRange(app)
  await find(app, title, securityId)
  await expect(button(app, 'Add to portfolio')).toBeVisible()
}

/**
 * Fits an ETF without the settlement warning; Physical Gold needs "Continue" in between. It
 * doesn't wait for the outcome, so a caller can watch a slow, failed or refused choice.
 */
const addTo = async (app: Page, title: string) => {
  await button(app, 'Add to portfolio').click()
  await sheet(app).getByText(title).click()
}

/**
 * Nothing here waits for the platform's answer: the caller checks for the message it expects, be
 * it success or a refusal.
 */
const save = async (app: Page) => {
  await button(app, 'Review and continue').click()
  await button(app, 'Save and continue').click()
}

/**
 * The function runs in the page, where this file's variables don't exist, so the name is handed
 * over as an argument. The quotes make "purchase" match as a whole string and not as part of a
 * longer name. An entry counts once, however often it holds the name.
 */
const countEvents = (app: Page, name: string) =>
  app.evaluate(
    (event) => window.__log.filter((entry) => JSON.stringify(entry).includes(`"${event}"`)).length,
    name,
  )

test('the page of an ETF loads once, explains its facts and lists what it holds', async ({
  app,
  platform,
}) => {
  await platform.control('platform', { securities: { 1: { price_dt: '2020-01-02T16:30:00Z' } } }, 'PATCH')
  await signIn(app)
  const loads = async () =>
    (await platform.requests({}))
      .filter(({ path, query }) => path.startsWith('/securities/1/') || query.security_id === '1')
      .map(({ path }) => path)
  // Requests that leave together may arrive in any order.
  const asked: string[] = []
  app.on('request', (request) => {
    // The end anchor keeps security_id=12 out, and an address that doesn't match leaves call
    // undefined.
    const [, call] = request.url().match(/(securities\/1\/.*|security_id=1)$/) ?? []
    // A preflight has the same address as the call it precedes and would count it twice.
    if (call && request.method() !== 'OPTIONS') asked.push(call)
  })
  await openETF(app, 'World Equity', 1)
  await expectInSight(text(app, 'Previous business day’s close price'))
  await expectInSight(app.getByTestId('line-chart').filter({ visible: true }))
  // This compares once, without retries, so the checks above first wait for the page to be drawn.
  expect(asked).toEqual([
    'securities/1/total-returns/',
    'securities/1/',
    'securities/1/history/',
    'security_id=1',
    'securities/1/view/',
  ])
  await expect(text(app, 'Global growth')).toBeVisible()

  await app.getByRole('button', { name: 'Fund size £1,234m' }).click()
  await expectInSight(text(app, 'The total amount of assets held by the fund.'))
  await app.keyboard.press('Escape')

  // On the ETF's page the search field filters the holdings; emptied again, it brings back the
  // button for all 20.
  await searchField(app).fill('no such company')
  await expect(text(app, 'No holdings found.')).toBeVisible()
  await searchField(app).fill('')
  await button(app, 'Show all 20').click()
  await expectInSight(text(app, '20 holdings'))
  await text(app, 'Close').click()
  await text(app, 'Regions').click()
  await expect(text(app, 'United Kingdom')).toBeVisible()

  await button(app, 'Go back').click()
  await app.getByTestId('cancel-search').click()
  await app.getByTestId('recently-viewed').getByText('NLWD').click()
  await expectInSight(app.getByTestId('line-chart').filter({ visible: true }))
  // Still the five calls of the first visit: the second one, through the recently viewed, has sent
  // none.
  expect(await loads()).toHaveLength(5)
})

test('an ETF joins a portfolio that the client has', async ({ app, platform }) => {
  await signIn(app)
  await openETF(app, 'US Technology', 4)
  await button(app, 'Add to portfolio').click()
  await expect(sheet(app)).toContainText(/already hold this ETF.*Twenty-one/)
  await expect(sheet(app).getByRole('button', { name: 'Twenty-one' })).toHaveCount(0)
  // A double press must add the ETF once: three held plus this one make 4.
  await sheet(app).getByText('Global growth').dblclick()
  await expectInSight(text(app, '4 securities'))

  await button(app, 'Review').click()
  const weights = app.getByTestId(/^weight-\d+$/)
  await expect(weights.first()).toHaveAttribute('data-testid', 'weight-4')
  await expect(weights.first()).toHaveValue('0')
  // The others hold 40, 40 and 20, so 10 more gives 110. Lowering the first to 30 restores 30 + 40
  // + 20 + 10 = 100.
  await app.getByTestId('weight-4').fill('10')
  await expectInSight(text(app, 'Weights total 110%. Adjust to 100%!'))
  await app.getByTestId('weight-1').fill('30')
  await save(app)
  await expectInSight(text(app, ready))
  // The outer array is the list of requests: one save goes out, with the unchanged targets
  // included. A second one would fail here.
  expect(await getBodies(platform, 'PUT', /^\/portfolios\/12\/securities\/$/)).toEqual([
    [
      { security_id: 1, target_weight: '30' },
      { security_id: 2, target_weight: '40' },
      { security_id: 3, target_weight: '20' },
      { security_id: 4, target_weight: '10' },
    ],
  ])
  // Type and completion are sent for a new portfolio; this one already exists and gets neither.
  expect(await getPatches(platform)).toEqual([])

  await button(app, 'Continue').click()
  await expect(button(app, 'Options')).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
})

test('an empty portfolio says so in its analytics, and gets its first ETF', async ({ app, platform }) => {
  const display = { is_hidden: false, position: null, regulatory_type_position: 0 }
  await platform.control('clients/anna@example.com', { portfolios: { 23: { display } } }, 'PATCH')
  await signIn(app)
  await openPortfolio(app, 23)
  await press(app, 'More', 'Analytics')
  await expectInSight(app.getByRole('img', { name: '0 Regions' }))
  await expectInSight(app.getByTestId('analytics-screen').getByText('£0').first())
  await goBack(app)

  await press(app, 'Add securities')
  await find(app, 'Water', 23)
  await press(app, 'Add to portfolio', 'Review')
  // A sole ETF gets the whole 100 at once, so the weights can be saved untouched.
  await expect(app.getByTestId('weight-23')).toHaveValue('100')
  await save(app)
  await expectInSight(text(app, 'Target weights updated'))
  await press(app, 'Continue')
  await expect(app.getByTestId('security-23')).toBeVisible()
})

test('a choice that still loads ends with "Cancel", and another can be made', async ({ app }) => {
  await signIn(app)
  await openETF(app, 'US Technology', 4)
  const list = '**/portfolios/12/securities/'
  const release = await holdBack(app, list)
  // Waiting starts before the press, or a quick request could be missed. Once both are done the
  // choice is pending, so "Cancel" meets a load in progress.
  await Promise.all([app.waitForRequest(list), addTo(app, 'Global growth')])
  await button(app, 'Cancel').click()
  await expect(sheet(app)).toHaveCount(0)
  // The answer now arrives for a choice that was given up. It must not add the ETF.
  await release()
  await button(app, 'Add to portfolio').click()
  await expectInSight(sheet(app).getByText('Global growth'))
  await expect(text(app, 'Added to portfolio')).toHaveCount(0)
  await sheet(app).getByText('Global growth').click()
  await expectInSight(text(app, '4 securities'))
})

test('a portfolio whose ETFs have failed to load keeps its targets', async ({ app, platform }) => {
  // The count of 99 outlasts repeated attempts; the failure ends when the rules are deleted below.
  const failure = { method: 'GET', path: '/portfolios/12/securities/', status: 400, times: 99 }
  await platform.control('rules', { ...failure, body: { errors: [{ code: 'down', message: 'Try later' }] } })
  await signIn(app)
  await openETF(app, 'World Equity', 1)
  await addTo(app, 'Global growth')
  await expect(text(app, 'Try later')).toBeVisible()
  await expect(button(app, 'Review')).toHaveCount(0)

  await platform.control('rules', undefined, 'DELETE')
  // The sheet has stayed open with its error, so the same row is pressed again. World Equity is
  // one of the three ETFs held: the count stays 3, and its weight stays 40 instead of starting at
  // 0 like a newcomer's.
  await sheet(app).getByText('Global growth').click()
  await expectInSight(text(app, '3 securities'))
  await button(app, 'Review').click()
  await expect(app.getByTestId('weight-1')).toHaveValue('40')
})

test('targets that were saved on another device meanwhile are kept', async ({ app, platform }) => {
  await signIn(app)
  await openETF(app, 'Water', 23)
  // Borrows the authorization of the app's own latest call, which requires that the app has
  // already loaded this portfolio's list.
  const { headers } = (await platform.requests({ path: '/portfolios/12/securities/' })).at(-1)!
  // Sent by the test and not by the page, so the app isn't told of the change.
  const saved = await app.request.put(`${platform.url}/api/v0.31/portfolios/12/securities/`, {
    headers: { Authorization: headers.authorization! },
    data: [1, 2, 3, 4].map((security_id) => ({ security_id, target_weight: '25' })),
  })
  await expect(saved).toBeOK()
  await addTo(app, 'Global growth')
  // Four saved elsewhere plus Water make 5; the app's older list of three would have given 4.
  await expectInSight(text(app, '5 securities'))
  await button(app, 'Review').click()
  await expect(app.getByTestId('weight-4')).toHaveValue('25')
})

test.describe('a first portfolio', () => {
  const creation = { method: 'POST', path: '/portfolios/' }
  const refusal = { status: 400, body: { errors: [{ code: 'refused', message: 'Not today' }] } }
  const warning = 'Trades in this ETF may take longer to settle'

  // This client gets no sheet of portfolios: confirming the warning creates one. The double press
  // checks that it isn't created twice.
  const addGold = async (app: Page) => {
    await button(app, 'Add to portfolio').click()
    await expectInSight(text(app, warning))
    await button(app, 'Continue').dblclick()
  }

  /** Up to the weights. Answers the path of the new portfolio. */
  const pickGold = async (app: Page, platform: Platform) => {
    await addGold(app)
    await expectInSight(text(app, '1 security'))
    await button(app, 'Review').click()
    // The new id isn't known beforehand, so it's read from the platform's data. Number-like keys
    // are enumerated in ascending order, so the last is the highest id, which is the newest
    // portfolio as long as ids grow.
    const { portfolios } = await platform.control<{ portfolios: object }>('clients/nina@example.com')
    return `/portfolios/${Object.keys(portfolios).at(-1)}/`
  }

  // A first portfolio is asked for its account type after the weights; this press sets off the
  // PATCH calls that the tests compare.
  const saveAsGeneral = async (app: Page) => {
    await save(app)
    await text(app, 'General account').click()
  }

  test.beforeEach(async ({ app }) => {
    await signIn(app, 'nina')
    await openETF(app, 'Physical Gold', 7)
  })

  test('is opened once, gets its type and is completed', async ({ app, platform }) => {
    await button(app, 'Add to portfolio').click()
    await expectInSight(text(app, warning))
    await button(app, 'Cancel').click()
    await expect(text(app, warning)).toBeHidden()
    expect(await getCreations(platform)).toEqual([])

    // The slow answer gives the second press of the double press time to reach the app while the
    // creation is pending.
    await platform.control('rules', { ...creation, delay: 500 })
    await pickGold(app, platform)
    expect(await getCreations(platform)).toEqual([
      { regulatory_type: 'GIA', manage_type: 'DIY', is_default_preset_used: false },
    ])
    await saveAsGeneral(app)
    await expectInSight(text(app, ready))
    // The type goes first and completion second; the tests with a refused PATCH rest on this
    // order.
    expect(await getPatches(platform)).toEqual([{ regulatory_type: 'GIA' }, { completed: true }])
    await button(app, 'Continue').click()
    await expect(button(app, 'Options')).toBeVisible()
  })

  test('that is refused is not called added, and one whose list fails to load goes on', async ({
    app,
    platform,
  }) => {
    // Nothing deletes this rule, yet the next attempt succeeds: without a count it's used up by
    // the first call.
    await platform.control('rules', { ...creation, ...refusal })
    await addGold(app)
    await expect(text(app, 'Not today')).toBeVisible()
    await expect(text(app, 'Added to portfolio')).toHaveCount(0)
    await expect(text(app, warning)).toBeHidden()

    // The creation works, but the list of portfolios can't be fetched; the client must get to the
    // end all the same.
    await platform.control('rules', { method: 'GET', path: '/portfolios/', status: 500, body: {}, times: 9 })
    await pickGold(app, platform)
    await saveAsGeneral(app)
    await expectInSight(text(app, ready))
    expect(await getPatches(platform)).toHaveLength(2)
  })

  test('is not celebrated until the platform has its type and has completed it', async ({
    app,
    platform,
  }) => {
    const path = await pickGold(app, platform)
    await platform.control('rules', { method: 'PATCH', path, ...refusal })
    await saveAsGeneral(app)
    await expect(text(app, 'Not today')).toBeVisible()
    await expect(text(app, ready)).toHaveCount(0)
    expect(await getPatches(platform)).toEqual([{ regulatory_type: 'GIA' }])
    // The purchase is logged by now although the type was refused. The number is kept to prove
    // that the second attempt doesn't log it again.
    const purchases = await countEvents(app, 'purchase')
    expect(purchases).toBeGreaterThan(0)

    // Both changes get through now, but neither answer comes back.
    await platform.control('rules', { method: 'PATCH', path, status: 0, carryOut: true, times: 99 })
    await button(app, 'Continue').click()
    await expectInSight(text(app, ready))
    // Just the last call is compared, as lost answers may make the app repeat itself.
    expect((await getPatches(platform)).at(-1)).toEqual({ completed: true })
    expect(await countEvents(app, 'purchase')).toBe(purchases)
  })

  test('that can’t be completed can be left, and is taken up the next time', async ({ app, platform }) => {
    const path = await pickGold(app, platform)
    await platform.control('rules', { method: 'PATCH', path, ...refusal })
    await saveAsGeneral(app)
    await expect(text(app, 'Not today')).toBeVisible()
    await button(app, 'Cancel').click()
    await expect(searchField(app)).toHaveValue('')

    await find(app, 'Physical Gold', 7)
    await pickGold(app, platform)
    // The same steps have run twice with one creation, so the unfinished portfolio was used again.
    expect(await getCreations(platform)).toHaveLength(1)
  })
})

test.describe('a portfolio with an order for the whole of it', () => {
  test('takes no ETF', async ({ app }) => {
    await signIn(app)
    await openETF(app, 'Water', 23)
    await addTo(app, 'Twenty-one')
    await expectInSight(app.getByText(restriction))
    await button(app, 'Close').click()
    await expectInSight(button(app, 'Add to portfolio'))
  })

  test('is not kept as the chosen one', async ({ app, platform }) => {
    // An order placed in portfolio 14 is copied to portfolio 12, which puts 12 in the same
    // position. The copy's id is both its key and a field, so the two have to agree.
    const [order] = await getPlacedOrders(platform, 14)
    const orders = { 9001: { ...order, id: 9001, portfolio_id: 12 } }
    await platform.control('clients/anna@example.com', { orders }, 'PATCH')
    await signIn(app)
    await openETF(app, 'US Technology', 4)
    await addTo(app, 'Global growth')
    await expectInSight(app.getByText(restriction))
    await button(app, 'Close').click()

    await app.getByTestId('security-screen').getByRole('button', { name: 'Popular ETFs' }).click()
    await expect(app.getByTestId('collection-page')).toBeVisible()
    // A portfolio that was kept as the choice would show its "Review" button here too.
    await expect(button(app, 'Review')).toHaveCount(0)
  })

  test('gets no further than the list', async ({ app }) => {
    await signIn(app)
    await openPortfolio(app, 14)
    // Here the portfolio is chosen before the list, so the restriction shows up at "Review" and
    // not after a choice in the sheet.
    await button(app, 'Add securities').click()
    await button(app, 'Review').click()
    await expectInSight(app.getByText(restriction))
  })
})

test('the page of an ETF in a portfolio has its facts, its breakdown and its collections', async ({
  app,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await text(app, 'World Equity').click()
  await expect(app.getByRole('button', { name: 'Dividend yield 1.60%' })).toBeVisible()
  await expect(button(app, 'Show all 20')).toBeVisible()
  await app.getByRole('button', { name: 'Popular ETFs' }).click()
  await card(app, 4).click()
  await expectInSight(button(app, 'Add to portfolio'))
})

test('"Add securities" returns to the search, and is given up only when the client says so', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await button(app, 'Add securities').click()
  await find(app, 'gold', 7)
  await button(app, 'Add to portfolio').click()
  await button(app, 'Continue').click()
  await expectInSight(card(app, 7).getByText('Added'))
  await expect(searchField(app)).toHaveValue('gold')
  // Hidden copies count here as well: the summary must be drawn once, not once for each screen.
  await expect(app.getByText('4 securities')).toHaveCount(1)

  // The two cancels differ in reach: this one ends the search, the next gives up the changes and
  // therefore asks first.
  await app.getByTestId('cancel-search').filter({ visible: true }).click()
  await expect(etfCards(app)).toHaveCount(0)
  await button(app, 'Cancel').click()
  const question = app.getByRole('alertdialog')
  await expect(question).toContainText('Your portfolio changes have not been saved.')
  await question.getByRole('button', { name: 'OK' }).click()
  await expect(button(app, 'Options')).toBeVisible()
  await expect(text(app, 'Physical Gold')).toHaveCount(0)
  expect(await platform.requests({ method: 'PUT' })).toEqual([])
})

test('from the weights the client adds an ETF, takes it out again and comes back', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await button(app, 'Options').click()
  await button(app, 'Edit portfolio').click()
  // An unsaved change, from 40 to 35, which has to survive the whole detour that follows.
  await app.getByTestId('weight-1').fill('35')
  await button(app, 'Add securities').click()
  await app.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click()
  await find(app, 'US Technology', 4)
  await app.getByTestId('security-screen').getByRole('button', { name: 'Popular ETFs' }).click()
  await expect(app.getByTestId('collection-page')).toBeVisible()
  // One step back leads from the collection to the ETF, the other to the search.
  await goBack(app)
  await goBack(app)
  await find(app, 'Water', 23)
  await button(app, 'Add to portfolio').click()
  await expectInSight(text(app, '4 securities'))

  await card(app, 23).click()
  await expect(button(app, 'Already in your portfolio')).toBeDisabled()
  await button(app, 'Remove from portfolio').click()
  await expectInSight(text(app, '3 securities'))
  await button(app, 'Review').click()
  await expect(app.getByTestId('weight-1')).toHaveValue('35')
  // 35 + 40 + 20 = 95: Water has left no weight behind.
  await expectInSight(text(app, 'Weights total 95%. Adjust to 100%!'))
})

test('an ETF of a collection leads on to that collection, above the whole range', async ({ app }) => {
  await signIn(app)
  await openLink(app, 'https://www.brimvale.example/dashboard/etfs/collections/income/')
  await etfCards(app).first().click()
  await addTo(app, 'Create new portfolio')
  await expectInSight(text(app, '1 security'))
  await expect(etfCards(app).first()).toContainText('Added')
  await expect(button(app, 'Show all 4 ETFs')).toBeVisible()
  // Escape leaves the collection for the range under it, and the choice of one security must go
  // along.
  await app.keyboard.press('Escape')
  await expect(app.getByRole('heading', { name: 'Browse investments' })).toBeVisible()
  await expectInSight(text(app, '1 security'))
})

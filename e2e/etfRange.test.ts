/*
 * Searches and filters the range of ETFs and its collections in a browser, and checks the cards
 * shown against the queries the platform recorded. The unfiltered range comes without a search
 * call; a text, a filter or a sort order leads to a query whose answer replaces the cards. Since
 * several queries may go out on the way, the tests mostly poll for the latest one and count them
 * where an exact number is the point.
 */
import type { Locator, Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { openLink } from './device'
import { etfCards, getSearches, openRange, searchField } from './etfRange'
import { button } from './find'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { expectInSight } from './sight'
import { openTab } from './tabs'

const nothingFound = (app: Page) => app.getByText('No ETFs found.')

/**
 * The chip is named by its present label, which changes with the choice: "ESG" becomes "No ESG".
 * Waiting for the sheet to go keeps the next press from meeting it.
 */
const choose = async (app: Page, chip: string, option: string) => {
  await button(app, chip).click()
  await app.getByRole('radio', { name: option, exact: true }).click()
  await expect(app.getByRole('dialog')).toBeHidden()
}

const openCollection = async (app: Page, slug: string) => {
  await openRange(app)
  await app.getByTestId(slug).click()
  await expect(app.getByTestId('collection-page')).toBeVisible()
}

/** Two quick presses open one page. */
const visitETF = async (app: Page, card: Locator) => {
  await card.dblclick()
  await expect(button(app, 'Add to portfolio')).toBeVisible()
  await button(app, 'Go back').click()
  // Had the double press opened two pages, one step back would still leave this button on view.
  await expect(button(app, 'Add to portfolio')).toBeHidden()
}

/**
 * The set keeps each name once, in the order of first appearance, so repeats don't matter. The
 * pattern is passed as an argument because the function runs in the page.
 */
const readEvents = (app: Page, pattern: RegExp) =>
  app.evaluate(
    (wanted) => [...new Set(window.__log.map(({ name }) => name).filter((name) => wanted.test(name)))],
    pattern,
  )

test('a search belongs to the tab until its "Cancel", and leaves the stored range alone', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openRange(app)
  await button(app, 'Show all 23 ETFs').click()
  await expect(etfCards(app)).toHaveCount(23)
  await expect(searchField(app)).toBeFocused()
  // The lookahead fails on a name that holds NLWD twice, so the ticker must be read out once.
  await expect(etfCards(app).first()).toHaveAccessibleName(
    /^World Equity (?!.*NLWD.*NLWD).*NLWD TER 0.20% Yield 1.60%$/,
  )

  await searchField(app).fill('world')
  await button(app, 'Asset class').click()
  await app.getByRole('checkbox', { name: 'Equities' }).click()
  await app.getByRole('checkbox', { name: 'Bonds' }).click()
  await button(app, 'Apply').click()
  const expectSearch = async () => {
    await expect(searchField(app)).toHaveValue('world')
    await expectInSight(button(app, 'Asset class: 2'))
    await expect(etfCards(app)).toHaveText([/World Equity/, /World Corporate Bond/])
    await expectInSight(etfCards(app).last())
  }
  // The text and the asset classes may go out in separate queries, so this polls until the latest
  // carries both.
  const expectAsked = () =>
    expect
      .poll(async () => (await getSearches(platform)).at(-1))
      .toEqual({ search: 'world', asset_class: ['STOCK', 'BOND'] })
  await expectAsked()
  await expectSearch()

  await visitETF(app, etfCards(app).first())
  await expectSearch()
  await expect
    .poll(() => readEvents(app, /^select_item|_etf_clicked$/))
    .toEqual(['select_item', 'etfrange_all_etfs_etf_clicked'])
  // The search is sent again when the client comes back.
  await expect
    .poll(async () => (await getSearches(platform)).filter((query) => query.asset_class))
    .toHaveLength(2)

  await app.getByTestId('dashboard').click()
  // With the record emptied, the next check can't be met by an earlier query.
  await platform.control('requests', undefined, 'DELETE')
  await app.getByTestId('etf-range').click()
  await expectAsked()
  await expectSearch()

  await app.getByTestId('cancel-search').click()
  await expectInSight(button(app, 'Show all 23 ETFs'))
  await expect(searchField(app)).toHaveValue('')
  await expect(button(app, 'Asset class')).toBeVisible()

  // The next refresh of all data is due two minutes after the last.
  await leave(app)
  // 121 seconds, one more than the two minutes.
  await app.clock.setSystemTime(Date.now() + 121_000)
  await comeBack(app)
  await typePasscode(app)
  // An empty query asks for the whole range, and 304 says that the copy the app holds is still
  // current: the searches haven't replaced it.
  await expect
    .poll(async () => (await platform.requests({ path: '/securities/' })).at(-1))
    .toMatchObject({ query: {}, status: 304 })
  // Counted since the record was emptied: the one search sent on return to the tab, and none for
  // the cancel or the refresh.
  expect(await getSearches(platform)).toHaveLength(1)
})

test('the answer to an older text is dropped', async ({ app }) => {
  await signIn(app)
  await openRange(app)
  const release = await holdBack(app, /search=bond/)
  // Waiting starts before the text is typed, so the request can't slip by. While its answer is
  // held back, all 23 cards stay.
  await Promise.all([app.waitForRequest(/search=bond/), searchField(app).fill('bond')])
  await expect(etfCards(app)).toHaveCount(23)
  await searchField(app).fill('gold')
  await expect(etfCards(app)).toHaveText([/Physical Gold/])

  // "gold" has been answered by now, so the older answer comes last and would replace its card if
  // it were drawn.
  await release()
  // Opening a sheet takes longer than drawing the late answer would.
  await button(app, 'Sort').click()
  await expectInSight(app.getByRole('radio', { name: 'Relevance' }))
  await app.keyboard.press('Escape')
  await expect(app.getByRole('dialog')).toBeHidden()
  await expect(etfCards(app)).toHaveText([/Physical Gold/])
})

test('each chip sends its choice, and "Any" or its cross takes it back', async ({ app, platform }) => {
  // A choice that isn't set is left out of the query, while the text is sent even when empty.
  const expectAsked = (query: object) =>
    expect.poll(async () => (await getSearches(platform)).at(-1)).toEqual({ search: '', ...query })
  await signIn(app)
  await openRange(app)
  await choose(app, 'Sort', 'TER: High to low')
  await expectAsked({ ordering: '-ter' })
  await expect(etfCards(app).first()).toContainText('Clean Energy')

  await choose(app, 'ESG', 'No')
  await choose(app, 'Provider', 'Featured partners')
  await expectAsked({ ordering: '-ter', esg: 'false', provider: 'Featured partners' })
  await choose(app, 'No ESG', 'Any')
  await button(app, 'Reset TER').click()
  await expectAsked({ provider: 'Featured partners' })
  await expect(etfCards(app)).toHaveCount(3)

  await button(app, 'Reset Featured partners').click()
  await expect(etfCards(app)).toHaveCount(23)
  // With no choice left the whole range is shown without a further search, so the latest query is
  // still the previous one.
  await expectAsked({ provider: 'Featured partners' })
})

test('a link opens a collection, which has a search of its own', async ({ app, platform }) => {
  await signIn(app)
  await openRange(app)
  await openLink(app, 'https://www.brimvale.example/dashboard/etfs/collections/income/')
  await expect(etfCards(app)).toHaveText([/World Equity/, /UK Companies/, /UK Government Bond/])
  await expect(button(app, 'Show all 4 ETFs')).toBeVisible()

  await searchField(app).fill('bond')
  await expect(etfCards(app)).toHaveText([/UK Government Bond/])
  // Showing the collection took no search; the first one comes with the text and carries the
  // collection's id.
  expect(await getSearches(platform)).toEqual([{ search: 'bond', collection_id: '7' }])
  await expect(button(app, 'Show all 4 ETFs')).toBeHidden()
  await visitETF(app, etfCards(app))
  await expect(searchField(app)).toHaveValue('bond')

  await button(app, 'Cancel').click()
  await button(app, 'Show all 4 ETFs').click()
  await expect(etfCards(app)).toHaveCount(4)

  await button(app, 'Bonds').dblclick()
  await expect(etfCards(app)).toHaveText([/UK Government Bond/, /World Corporate Bond/])
  // A single step back must undo the double press, so it may open just one collection.
  await button(app, 'Go back').click()
  await expect(etfCards(app)).toHaveCount(4)
  await button(app, 'Go back').click()
  await expectInSight(app.getByRole('heading', { name: 'Browse investments' }))
  await expect(searchField(app)).toHaveValue('')
  await expect(app.getByTestId('recently-viewed').getByRole('button').first()).toHaveText('ASGB')
})

for (const [list, slug, count] of [
  ['the range', undefined, 23],
  ['a collection', 'technology', 7],
] as const) {
  test(`a failed search in ${list} says so, and only an empty answer finds nothing`, async ({
    app,
    platform,
  }) => {
    await signIn(app)
    await (slug ? openCollection(app, slug) : openRange(app))
    // The rule is bound to the text "tea", so the later search for "tea rooms" gets a real, empty
    // answer.
    await platform.control('rules', { path: '/securities/', query: { search: 'tea' }, status: 500, body: {} })
    await searchField(app).fill('tea')
    await expect(app.getByText('Something went wrong')).toBeVisible()
    // A failure leaves the earlier cards in place: 23 in the range, 7 in the collection.
    await expect(etfCards(app)).toHaveCount(count)
    await expect(nothingFound(app)).toBeHidden()

    await searchField(app).fill('tea rooms')
    await expect(nothingFound(app)).toBeVisible()
    await expect(etfCards(app)).toHaveCount(0)
  })
}

test("a partner's page says what it is, and leads to the whole range", async ({ app }) => {
  await signIn(app)
  await openRange(app)
  await expect(app.getByTestId('income')).toContainText('4 ETFs')
  await button(app, 'About: Featured partners').click()
  const page = await openTab(app, () => button(app, 'Read more').click())
  await page.close()
  await expect(app.getByRole('dialog')).toBeHidden()

  await button(app, 'Northlight').click()
  const description = app.getByRole('button', { expanded: false })
  const collapsed = await description.boundingBox()
  await description.click()
  // A locator is looked up anew at each use, and after the press the description no longer matches
  // as collapsed. Hence the second one.
  const expanded = await app.getByRole('button', { expanded: true }).boundingBox()
  // A comparison with NaN is false, so a missing box fails the test instead of passing it.
  expect(expanded?.height).toBeGreaterThan(collapsed?.height ?? Number.NaN)

  await app.getByRole('link', { name: 'view our full range' }).click()
  await app.getByTestId('energy').click()
  await expect(etfCards(app)).toHaveCount(2)
  await expect(app.getByRole('button', { expanded: false })).toBeHidden()
  await expect
    .poll(() => readEvents(app, /^etfrange_|^view_item_list/))
    .toEqual([
      'etfrange_discovery_viewed',
      'etfrange_featured_partner_clicked',
      'view_item_list',
      'etfrange_sector_clicked',
    ])
})

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, field, heading, press, tab, tryAgain } from './find'
import { addCash } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import {
  agree,
  choose,
  continueButton,
  expectPage,
  fillPerson,
  handIn,
  openWizard,
  passAddress,
  passBank,
  passFinances,
  passIntro,
  passPerson,
  passTax,
  pickAddress,
  pickCountries,
  pickCountry,
  pickPostcode,
  untilPassed,
} from './registration'
import { getBodies, holdBack, sendThenSet } from './requests'
import { expectInSight } from './sight'
import { openISAForm } from './transfers'

const [uk, italy, germany] = [2635167, 3175395, 2921044]

const getCompletions = async (platform: Platform) =>
  (await getBodies(platform, 'PATCH', /^\/client\/$/)).filter((body) => 'completed' in (body as object))

const startAs = async (app: Page, name: string) => {
  await signIn(app, name)
  await openWizard(app)
}

/** The platform needn't answer a new client's first page with the record that it has made. Here it does. */
const nameOwner = (app: Page, { control }: Platform) =>
  app.route('**/contacts/', async (route) => {
    if (route.request().method() !== 'POST') return route.fallback()
    const response = await route.fetch()
    const { owner } = await control<{ owner: object }>('clients/nina@example.com')
    await route.fulfill({ response, json: owner })
  })

const goBack = (app: Page) => app.keyboard.press('Escape')

test('a new client registers, and is led on to the pension that she came for', async ({ app, platform }) => {
  await startAs(app, 'nina')
  await continueButton(app).click()
  await expectInSight(app.getByText('Gender should be specified'))
  await nameOwner(app, platform)
  await platform.control('rules', { method: 'GET', path: '/contacts/', status: 500, body: {}, times: 99 })
  await passPerson(app)
  await expect(app.getByRole('status').filter({ hasText: /^Step 2 of \d+$/ })).toHaveCount(1)
  await expect(field(app, 'First name')).toHaveCount(0)
  expect(await getBodies(platform, 'POST', /^\/contacts\/$/)).toEqual([
    {
      first_name: 'Jean-Luc',
      last_name: 'Van Der Berg',
      gender: 'MALE',
      birthday: '1990-02-01',
      phone: '+447700900555',
    },
  ])
  await platform.control('rules', undefined, 'DELETE')

  await passAddress(app)
  expect(await getBodies(platform, 'PUT', /addresses/)).toMatchObject([
    [{ postcode: 'ST1 1AA', country: uk, months_at_address: 36, is_current: true }],
  ])

  const answerCheck = await holdBack(app, '**/id_check/identity/status/*/')
  await passTax(app)
  await expect(app.getByText('Verifying identity')).toBeVisible()
  await goBack(app)
  await untilPassed(app, 'Identity has been verified', answerCheck)
  expect(await getBodies(platform, 'PATCH', /^\/contacts\//)).toEqual([
    {
      country_of_tax_residence: uk,
      nationalities: [uk],
      national_insurance_number: 'ab 12 34 56 c',
      national_client_identifier: 'ab 12 34 56 c',
      passport_number: '',
    },
  ])

  // The list is still the one from before.
  await platform.control('rules', {
    method: 'GET',
    path: '/bank-accounts/',
    status: 200,
    body: [],
    times: 99,
  })
  await passBank(app)
  await passFinances(app)
  expect(await getBodies(platform, 'POST', /^\/bank-accounts\/$/)).toMatchObject([{ sort_code: '12-34-56' }])

  await expect(continueButton(app)).toBeDisabled()
  await app.getByTestId('confirm-checkbox').click()
  await continueButton(app).dblclick()
  await expectPage(app, 'Registration complete')
  expect(await getCompletions(platform)).toEqual([{ completed: true }])

  await press(app, 'Continue')
  await expect(app.getByText('Notifications', { exact: true })).toBeVisible()
  await press(app, 'Skip')
  await expectInSight(app.getByText('Pension Plan Declarations').first())
  await goBack(app)
  await expectInSight(app.getByText('Open a Self Invested Personal Pension'))
  await expect(app.getByText('Registration complete')).toHaveCount(0)
})

for (const [what, reply] of [
  ['was lost', { status: 0, carryOut: true }],
  ['held no record', {}],
] as const)
  test(`a person whose answer ${what} is corrected, not made again`, async ({ app, platform }) => {
    await startAs(app, 'nina')
    await fillPerson(app)
    await platform.control('rules', { method: 'POST', path: '/contacts/', ...reply })
    await platform.control('rules', { method: 'GET', path: '/contacts/', status: 0, times: 99 })
    await continueButton(app).click()
    await expect(app.getByText('Something went wrong')).toBeVisible()
    await expect(field(app, 'First name')).toHaveValue('Jean-Luc')

    await platform.control('rules', undefined, 'DELETE')
    await field(app, 'Last name').fill('Picard')
    const answer = await holdBack(app, '**/contacts/*/')
    await continueButton(app).click()
    // Nothing more can be typed while the page is on its way.
    await expect(field(app, 'Last name')).toHaveCount(0)
    await answer()
    await expectPage(app, 'Residential address')
    expect(await getBodies(platform, 'POST', /^\/contacts\/$/)).toHaveLength(1)
    expect(await getBodies(platform, 'PATCH', /^\/contacts\//)).toMatchObject([{ last_name: 'Picard' }])
  })

test('what had failed to load stops no registration', async ({ page, appUrl, platform }) => {
  await platform.control('rules', { path: '/dicts/options/', status: 500, body: {}, times: 99 })
  await page.goto(appUrl)
  const isOpen = startAs(page, 'milo')
  await expectInSight(button(page, 'Try again'))
  await platform.control('rules', undefined, 'DELETE')
  await tryAgain(page, field(page, 'First name'))
  await isOpen
  await passPerson(page)
})

test('a client whose record had failed to load isn’t taken for a newcomer', async ({ app, platform }) => {
  await platform.control('rules', { method: 'GET', path: '/client/', status: 500, body: {}, times: 99 })
  await signIn(app)
  await platform.control('rules', undefined, 'DELETE')
  await openISAForm(app)
})

test('addresses are asked for until they cover three years', async ({ app, platform }) => {
  const years = field(app, 'Years')
  await startAs(app, 'milo')
  await passPerson(app)
  await expect(years).toHaveValue('1')
  await expect(field(app, 'Months')).toHaveValue('0')

  // A list that is closed without a choice leaves the address that would be sent.
  const found = app.getByTestId('found-address')
  const stored = await found.innerText()
  await pickPostcode(app, 'EH1 1YZ')
  await expect(app.getByRole('button', { name: /^1 .*, EH1 1YZ$/ }).first()).toBeVisible()
  await expect(app.getByPlaceholder('Postcode')).toHaveCount(0)
  await press(app, 'Cancel')
  await expectInSight(found)
  expect(await found.innerText()).toBe(stored)
  await expect(app.getByTestId('postcode-field').locator('input')).toHaveValue('')

  await continueButton(app).click()
  await expect(app.getByText('Please provide previous addresses to cover the last 3 years:')).toBeVisible()
  await expect(continueButton(app)).toBeDisabled()
  await pickAddress(app, 'ST1 1AA')
  await years.last().pressSequentially('.')
  await expect(continueButton(app)).toBeDisabled()
  await years.last().clear()
  await years.last().pressSequentially('2.5')
  await continueButton(app).click()
  await expectPage(app, 'Provide tax information')
  expect(await getBodies(platform, 'PUT', /addresses/)).toMatchObject([
    [
      { months_at_address: 12, is_current: true },
      { postcode: 'ST1 1AA', months_at_address: 24, is_current: false },
    ],
  ])

  await goBack(app)
  await expectInSight(years.last())
  await expect(years.last()).toHaveValue('2')
  await years.first().fill('0')
  await expectInSight(app.getByText('At least 1', { exact: true }))
  await expect(continueButton(app)).toBeDisabled()
  await expect(app.getByText('Provide tax information')).toHaveCount(0)

  await years.first().fill('3')
  await expect(years).toHaveCount(1)
  await press(app, 'Edit address')
  await pickCountry(app, 'Country', 'Italy')
  await expect(app.getByText('You must be a UK resident to open an account with Brimvale')).toBeVisible()
  await expect(continueButton(app)).toBeDisabled()
})

test('the countries decide which numbers are asked for', async ({ app, platform }) => {
  const insurance = field(app, 'UK National Insurance number')
  const fiscalCode = field(app, 'Fiscal code (Codice fiscale)')
  const passport = field(app, 'Passport number')
  const getSaves = async () => (await getBodies(platform, 'PATCH', /^\/contacts\//)).slice(1)
  await platform.control('clients/milo@example.com', { checks: { identity: 'fail' } }, 'PATCH')
  await startAs(app, 'milo')
  await passPerson(app)
  await passAddress(app)
  await continueButton(app).click()
  await expectInSight(app.getByText('Your citizenship country can`t be empty'))

  await pickCountries(app, 'United States', 'Canada')
  await expectInSight(app.getByRole('link', { name: 'Help Centre' }))
  await passport.fill('P123')
  await continueButton(app).click()
  await pickCountry(app, 'Your citizenship', 'Canada')
  await expect(passport).toHaveValue('P123')
  await expect(insurance).toHaveCount(0)

  await pickCountries(app, 'Germany', 'Germany')
  await expect(passport.or(insurance)).toHaveCount(0)
  await continueButton(app).click()
  await expectInSight(heading(app, 'Your tax residence'))
  await press(app, 'Go back')
  await expect(app.getByRole('dialog')).toHaveCount(0)
  expect(await getSaves()).toEqual([])

  await pickCountries(app, 'Italy', 'United Kingdom')
  await insurance.fill('GB123456C')
  await continueButton(app).click()
  await expectInSight(app.getByText('Please enter a valid National Insurance number'))
  await expect(app.getByText("Fiscal code (Codice fiscale) can't be empty")).toBeVisible()
  await insurance.fill('AB123456C')
  await fiscalCode.fill('RSS85')
  await continueButton(app).click()
  await expectPage(app, 'Choose your document')

  await goBack(app)
  await expectPage(app, 'Provide tax information')
  await pickCountries(app, 'Germany', 'Germany')
  await continueButton(app).click()
  await app.getByTestId('confirm-tax-residence').click()
  await expect.poll(getSaves).toMatchObject([
    { nationalities: [italy], national_insurance_number: 'AB123456C', national_client_identifier: 'RSS85' },
    { nationalities: [germany], national_insurance_number: null, national_client_identifier: null },
  ])
})

test('a managed portfolio keeps its tab, and asks for no registration that is complete', async ({
  app,
  platform,
}) => {
  await signIn(app, 'milo')
  await app.getByTestId('portfolio-52').click()
  await tab(app, 'Overview').click()
  await press(app, 'Add funds')
  await expectPage(app, 'Finish registration to start investing with Brimvale')
  await press(app, 'Cancel')
  await expectInSight(button(app, 'Add funds'))

  await press(app, 'Complete Registration')
  await platform.control('rules', { path: '/notifications/panels/', status: 500, body: {}, times: 99 })
  await handIn(app)
  // From here on the page can only show what it knows.
  await holdBack(app, '**/portfolios/52/onboarding/')
  await press(app, 'Continue', 'Skip')
  await expectInSight(button(app, 'Add funds'))
  await expectInSight(button(app, 'Make your 1st Top Up'))
  await goBack(app)
  await expectInSight(app.getByTestId('portfolio-52'))
  await expect(app.getByText('Finish setting up your account')).toHaveCount(0)
})

test.describe('a client who isn’t approved and wants to add cash', () => {
  test.beforeEach(async ({ app, platform }) => {
    const state = { client: { state: 'NOT_COMPLETED' }, after_registration: 'COMPLETED' }
    await platform.control('clients/ben@example.com', state, 'PATCH')
    await signIn(app, 'ben')
    await openPortfolio(app, 32)
    await tab(app, '1M').click()
    await button(app, 'Add securities').scrollIntoViewIfNeeded()
    await addCash(app)
    await passIntro(app)
  })

  for (const [way, leave] of [
    ['"Cancel"', (app: Page) => press(app, 'Cancel')],
    ["the phone's way back", goBack],
  ] as const)
    test(`is back at the same place of the portfolio after ${way}, with nothing of the registration below it`, async ({
      app,
    }) => {
      await leave(app)
      await expectInSight(button(app, 'Add securities'))
      await expect(tab(app, '1M')).toHaveAttribute('aria-selected', 'true')
      await goBack(app)
      await expectInSight(app.getByTestId('portfolio-32'))
      await expect(app.getByText('Finish registration to start investing')).toHaveCount(0)
    })

  test('hands the registration in once, though its answer is lost', async ({ app, platform }) => {
    for (const next of [
      'Residential address',
      'Provide tax information',
      'Nominate bank account',
      'Financial information',
    ]) {
      await continueButton(app).click()
      await expectPage(app, next)
    }
    await choose(app, 'Source of wealth', 'Gift')
    await continueButton(app).click()
    await expectInSight(app.getByText('Gift origin must be chosen'))
    await passFinances(app)

    await sendThenSet(
      platform,
      { method: 'PATCH', path: '/client/', status: 0, carryOut: true },
      () => agree(app),
      { method: 'GET', path: '/client/', status: 0 },
    )
    await expect(app.getByText('Something went wrong')).toBeVisible()
    await continueButton(app).click()
    await expectPage(app, 'We need to check something')
    expect(await getCompletions(platform)).toHaveLength(1)

    await press(app, 'Continue')
    await addCash(app)
    await expectPage(app, 'We need to check something')
  })
})

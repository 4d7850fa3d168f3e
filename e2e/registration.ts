import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { field, heading, press } from './find'

export const continueButton = (app: Page) =>
  app.getByTestId('registration-pager').getByRole('button', { name: 'Continue', exact: true })

/** The page is on show, and has come to rest. */
export const expectPage = (app: Page, title: string) =>
  expect(heading(app, title)).toBeInViewport({ ratio: 0.99 })

/**
 * Does what lets a check pass, and expects that the client reads so. It stands for two seconds only: the page itself
 * looks, as a journey on a slow machine may look too late.
 */
export const untilPassed = (app: Page, message: string, act: () => Promise<unknown>) =>
  Promise.all([
    app.waitForFunction(
      (words) => document.querySelector('[data-testid=covering-check]')?.textContent === words,
      message,
    ),
    act(),
  ])

/** How far a swipe could lead on; a fraction while the pages move. */
export const countPagesAhead = (app: Page) =>
  app
    .getByTestId('registration-pager')
    .evaluate(({ scrollWidth, scrollLeft, clientWidth }) => (scrollWidth - scrollLeft) / clientWidth - 1)

/** One page on, or one back. */
export const swipe = async (app: Page, direction: 1 | -1) => {
  // Waits until the pager stands still, as a wheel can't interrupt its movement.
  await expect.poll(async () => (await countPagesAhead(app)) % 1).toBe(0)
  await app.getByTestId('registration-pager').hover()
  await app.mouse.wheel(direction * 300, 0)
}

/** From the dashboard of a client who isn't approved. */
export const openWizard = async (app: Page) => {
  await app.getByText('Open a Self Invested Personal Pension').click()
  await press(app, 'Continue')
  await app.getByText('What you need to remember').waitFor()
  await press(app, 'Continue')
  await passIntro(app)
}

export const passIntro = async (app: Page) => {
  await expectPage(app, 'Finish registration to start investing with Brimvale')
  // The sheet that led here has a "Continue" too.
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await press(app, 'Continue')
  await expectPage(app, 'Personal information')
}

/** Fills in the details of Nina, who has given none yet. */
export const fillPerson = async (app: Page) => {
  await app.getByRole('radio', { name: 'Male', exact: true }).click()
  await field(app, 'First name').fill('JEAN-LUC')
  await field(app, 'Last name').fill('van der berg')
  await field(app, 'Date of birth').pressSequentially('01021990')
  await field(app, 'Phone number').fill('07700900555')
}

export const passPerson = async (app: Page) => {
  if (!(await field(app, 'First name').inputValue())) await fillPerson(app)
  await continueButton(app).click()
  await expectPage(app, 'Residential address')
}

/** For the last address of the page. */
export const pickPostcode = async (app: Page, postcode: string) => {
  await press(app, /^Postcode/)
  await app.getByPlaceholder('Postcode').fill(postcode.slice(0, 3))
  await app.getByTestId(`postcode-${postcode}`).click()
}

export const pickAddress = async (app: Page, postcode: string) => {
  await pickPostcode(app, postcode)
  await app
    .getByRole('button', { name: new RegExp(`^1 .*, ${postcode}$`) })
    .first()
    .click()
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

export const passAddress = async (app: Page) => {
  if ((await app.getByTestId('found-address').count()) === 0) await pickAddress(app, 'ST1 1AA')
  await field(app, 'Years').fill('3')
  await continueButton(app).click()
  await expectPage(app, 'Provide tax information')
}

export const pickCountry = async (app: Page, label: string, country: string) => {
  await app
    .getByLabel(new RegExp(`^${label}`))
    .and(app.locator(':not(input)'))
    .last()
    .click()
  await app.getByPlaceholder('Country').fill(country)
  await app.getByRole('dialog').getByText(country, { exact: true }).click()
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

export const pickCountries = async (app: Page, citizenship: string, residence: string) => {
  await pickCountry(app, 'Your citizenship', citizenship)
  await pickCountry(app, 'Tax residence country', residence)
}

/** The identity check decides which page follows. */
export const passTax = async (app: Page) => {
  await pickCountries(app, 'United Kingdom', 'United Kingdom')
  await field(app, 'UK National Insurance number').click()
  await field(app, 'UK National Insurance number').fill('ab 12 34 56 c')
  await continueButton(app).click()
}

export const passBank = async (app: Page) => {
  await expectPage(app, 'Nominate bank account')
  await field(app, 'Sort code').fill('123456')
  await field(app, 'Account number').fill('12345678')
  await continueButton(app).click()
}

export const choose = async (app: Page, label: string, option: string) => {
  await press(app, new RegExp(`^${label}`))
  await app.getByRole('dialog').getByText(option, { exact: true }).click()
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

export const passFinances = async (app: Page) => {
  await expectPage(app, 'Financial information')
  await choose(app, 'Source of wealth', 'Savings')
  await choose(app, 'Employment status', 'Employed')
  await continueButton(app).click()
  await expectPage(app, 'Legal and regulatory')
}

export const agree = async (app: Page) => {
  await app.getByTestId('confirm-checkbox').click()
  await continueButton(app).click()
}

/** From the first page to the end of the last, with nothing in the way. */
export const handIn = async (app: Page) => {
  await passPerson(app)
  await passAddress(app)
  await passTax(app)
  await passBank(app)
  await passFinances(app)
  await agree(app)
  await expectPage(app, 'Registration complete')
}

/** From the first page to what follows the registration. */
export const register = async (app: Page) => {
  await handIn(app)
  await press(app, 'Continue', 'Skip')
}

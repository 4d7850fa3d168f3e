import type { Page } from '@playwright/test'
import { comeBack, leave, logOut, signIn } from './client'
import { readDisk } from './device'
import { choose, pdf, photo } from './files'
import { field, press } from './find'
import { addCash } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import {
  agree,
  continueButton,
  countPagesAhead,
  expectPage,
  openWizard,
  passAddress,
  passBank,
  passFinances,
  passIntro,
  passPerson,
  passTax,
  swipe,
  untilPassed,
} from './registration'
import { expectInSight } from './sight'
import { typeAt } from './typing'

const documents = '/identity/v3.4/documents/'
const statementTitle = 'We need help verifying your bank account details'

/** Up to the identity check, which fails unless told otherwise. */
const startAsMilo = async (app: Page, platform: Platform, state: object = {}) => {
  const checks = { identity: 'fail', documents: 'fail', bank: 'fail' }
  await platform.control('clients/milo@example.com', { checks, ...state }, 'PATCH')
  await signIn(app, 'milo')
  await openWizard(app)
  await passPerson(app)
  await passAddress(app)
  await passTax(app)
}

const chooseDocument = async (app: Page, name: RegExp) => {
  await expectPage(app, 'Choose your document')
  await press(app, name)
}

const takePhoto = async (app: Page, opener = 'Take photo') => {
  await app.getByTestId('registration-pager').getByRole('button', { name: opener }).click()
  await app.waitForFunction(() => document.querySelector('video')?.readyState === 4)
  await app.getByTestId('camera').getByRole('button', { name: 'Take photo' }).click()
  await expect(app.getByTestId('camera')).toHaveCount(0)
}

const getEvents = (app: Page) => app.evaluate(() => window.__log.map(({ name }) => name))

test('a client whose checks all fail sends photos and a statement, and waits for the team', async ({
  app,
  platform,
}) => {
  test.slow()
  await startAsMilo(app, platform, { photo_fault: 'detect_glare', after_registration: 'COMPLETED' })
  await chooseDocument(app, /^Passport/)
  await expectPage(app, 'Submit passport photo page')
  await takePhoto(app)
  await continueButton(app).click()
  await expectInSight(app.getByText('Glare detected'))
  await expect(continueButton(app)).toBeDisabled()
  await takePhoto(app, 'Redo')
  await continueButton(app).dblclick()
  await expectPage(app, 'Selfie')
  expect(await platform.requests({ path: documents })).toMatchObject([
    { status: 422 },
    { body: { type: 'passport', side: 'front' } },
  ])
  await takePhoto(app)
  await expectPage(app, 'Check your selfie')
  await continueButton(app).click()

  await expectPage(app, 'Nominate bank account')
  await field(app, 'Sort code').fill('12 34 56')
  await field(app, 'Account number').fill('12345678')
  await continueButton(app).click()
  await expectPage(app, statementTitle)
  await expect(continueButton(app)).toBeDisabled()
  await press(app, 'Upload')
  const picker = app.waitForEvent('filechooser')
  await press(app, 'Choose from files')
  const files = await picker
  await leave(app)
  await app.clock.setSystemTime(Date.now() + 180_000)
  await comeBack(app)
  await files.setFiles(pdf)
  await expectInSight(app.getByLabel('Uploaded'))
  await expect(app.getByTestId('digit-key-1')).toHaveCount(0)

  // The statement proves only the numbers for which it was sent.
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await app.keyboard.press('Escape')
  await expectPage(app, 'Nominate bank account')
  await field(app, 'Account number').fill('87654321')
  await continueButton(app).click()
  await expectPage(app, statementTitle)
  await expect(continueButton(app)).toBeDisabled()
  await press(app, 'Upload')
  await choose(app, 'Choose from files', pdf)
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await continueButton(app).click()

  await passFinances(app)
  await agree(app)
  await expectPage(app, 'We need to check something')
  const events = await getEvents(app)
  expect(events).toEqual(expect.arrayContaining(['document_uploaded', 'nominated_bank_statement_uploaded']))
  expect(events.filter((name) => name.endsWith('_verified'))).toEqual([])
  await press(app, 'Continue', 'Open a Self Invested Personal Pension')
  await expectPage(app, 'We need to check something')
})

test('a check that never ends is given up; a licence has two sides, and outlives its token', async ({
  page,
  appUrl,
  platform,
}) => {
  test.slow()
  await page.clock.install()
  await page.goto(appUrl)
  await startAsMilo(page, platform, { checks: { identity: 'never' } })
  await expect(page.getByText('Verifying identity')).toBeVisible()
  await page.clock.runFor(61_000)
  await chooseDocument(page, /^Driving licence/)
  await expectPage(page, 'Submit Driving licence (front)')
  await takePhoto(page)
  await platform.control('rules', { path: documents, status: 401, body: {} })
  await continueButton(page).click()
  await expectPage(page, 'Submit Driving licence (back)')
  await takePhoto(page)
  await continueButton(page).click()
  await expectPage(page, 'Selfie')
  expect(await platform.requests({ path: documents })).toMatchObject([
    { status: 401 },
    { body: { side: 'front' } },
    { body: { side: 'back', type: 'driving_licence' } },
  ])
  const posts = await platform.requests({ method: 'POST' })
  expect(posts.filter(({ path }) => path.includes('generate_sdk_token'))).toHaveLength(2)

  await takePhoto(page)
  await platform.control('rules', { path: '/id_check/documents/start/*/', status: 500, body: {} })
  await continueButton(page).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await untilPassed(page, 'Identity has been verified', () => continueButton(page).click())
  await expectPage(page, 'Nominate bank account')
})

test('a verified identity and a sent statement outlast "Cancel"', async ({ app, platform }) => {
  test.slow()
  await startAsMilo(app, platform, { checks: { identity: 'fail', documents: 'pass', bank: 'fail' } })
  await chooseDocument(app, /^Passport/)
  await expectPage(app, 'Submit passport photo page')
  await takePhoto(app)
  await continueButton(app).click()
  await expectPage(app, 'Selfie')
  await takePhoto(app)
  await untilPassed(app, 'Identity has been verified', () => continueButton(app).click())
  await passBank(app)
  await expectPage(app, statementTitle)

  await platform.control('rules', {
    path: '/bank-accounts/*/files/',
    status: 400,
    body: { errors: [{ code: 'invalid', message: 'The statement is older than three months' }] },
  })
  await press(app, 'Upload')
  await choose(app, 'Choose from files', pdf)
  await expectInSight(app.getByText('The statement is older than three months'))
  await expect(app.getByLabel('Upload failed')).toBeVisible()
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await press(app, 'Upload')
  await choose(app, 'Choose from files', pdf)
  await expect(app.getByLabel('Uploaded')).toBeVisible()
  await expect(app.getByRole('dialog')).toHaveCount(0)

  await press(app, 'Cancel')
  await openWizard(app)
  await passPerson(app)
  await continueButton(app).click()
  await expectPage(app, 'Provide tax information')
  await continueButton(app).click()
  await expectPage(app, 'Nominate bank account')
  await continueButton(app).click()
  await expectPage(app, statementTitle)
  await expect(app.getByLabel('Uploaded')).toBeVisible()
  await continueButton(app).click()
  await expectPage(app, 'Financial information')
})

test('without the identity service three accepted photos open the way', async ({ app, platform }) => {
  const upload = async (name: string, file: string | typeof pdf = photo) => {
    await app.getByTestId(name).getByRole('button', { name: 'Upload' }).click()
    await choose(app, 'Choose from gallery', file)
    await expect(app.getByRole('dialog')).toHaveCount(0)
  }
  await startAsMilo(app, platform, { flags: { onfido: false } })
  await expectPage(app, 'Proof of identity')
  await upload('document_selfie')
  await upload('document_passport')
  await expect(app.getByLabel('Uploaded')).toHaveCount(2)
  await app.getByRole('link', { name: 'Types of proof' }).click()
  await expectInSight(app.getByText('Council tax bill'))
  await press(app, 'OK')
  await expect(app.getByRole('dialog')).toHaveCount(0)

  await platform.control('rules', {
    path: '/contacts/*/files/',
    status: 400,
    body: { errors: [{ code: 'invalid', message: 'The file is too large' }] },
  })
  await upload('document_bill')
  await expect(app.getByText('The file is too large')).toBeVisible()
  await expect(app.getByLabel('Uploading')).toHaveCount(0)
  await expect(continueButton(app)).toBeDisabled()
  await upload('document_bill', { ...pdf, name: 'broken.png', mimeType: 'image/png' })
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(continueButton(app)).toBeDisabled()
  await upload('document_bill')
  await continueButton(app).click()
  await expectPage(app, 'Nominate bank account')
})

test('a nominated account is kept untouched, or typed anew', async ({ app, platform }) => {
  test.slow()
  const getChanges = async () =>
    (await platform.requests({})).filter(
      ({ method, path }) => method !== 'GET' && path.startsWith('/bank-accounts/'),
    )
  await platform.control('clients/ben@example.com', { client: { state: 'NOT_COMPLETED' } }, 'PATCH')
  await signIn(app, 'ben')
  await openPortfolio(app, 32)
  await addCash(app)
  await passIntro(app)
  await passPerson(app)
  await continueButton(app).click()
  await expectPage(app, 'Provide tax information')
  await untilPassed(app, 'Identity has been verified', () => continueButton(app).click())
  await expectPage(app, 'Nominate bank account')
  await expect(field(app, 'Account number')).toHaveValue('45678904')
  await continueButton(app).click()
  await expectPage(app, 'Financial information')
  expect(await getChanges()).toEqual([])

  await app.keyboard.press('Escape')
  await expectPage(app, 'Nominate bank account')
  await swipe(app, 1)
  await expectPage(app, 'Financial information')
  await swipe(app, -1)
  await expectPage(app, 'Nominate bank account')

  await field(app, 'Account number').click()
  await expectInSight(app.getByText('Sort code can’t be empty'))
  await expectInSight(app.getByText('Account number can’t be empty'))
  await field(app, 'Account number').fill('11223344')
  await field(app, 'Sort code').fill('04000')
  // Not by "Continue": a button acts a moment after its press, and might find the number corrected by then.
  await field(app, 'Sort code').blur()
  await expectInSight(app.getByText('Sort code should be 6 digits'))
  await field(app, 'Sort code').fill('980004')
  await typeAt(field(app, 'Sort code'), 2, 'Backspace', 'Backspace', '0', '4')
  // A swipe can't leave the page while the new numbers are unsent.
  await expect.poll(() => countPagesAhead(app)).toBe(0)
  // The accounts can't be loaded: the passed check alone must spare Milo the statement.
  await platform.control('rules', { method: 'GET', path: '/bank-accounts/', status: 500, body: {}, times: 9 })
  await untilPassed(app, 'Your bank account details have been verified', () => continueButton(app).click())
  await expectPage(app, 'Financial information')
  expect(await getChanges()).toMatchObject([
    {
      method: 'PATCH',
      path: '/bank-accounts/4/',
      body: { sort_code: '04-00-04', account_number: '11223344' },
    },
  ])
})

test('a photo waits for its client, and goes with him', async ({ app, platform }) => {
  test.slow()
  const traces = [/data:image/, /photo:\d/, /ab 12 34 56 c/, /Milo/]
  await startAsMilo(app, platform)
  await chooseDocument(app, /^Passport/)
  await expectPage(app, 'Submit passport photo page')
  await takePhoto(app)
  await app.keyboard.press('Escape')
  await chooseDocument(app, /^Driving licence/)
  await expectPage(app, 'Submit Driving licence (front)')
  await app.keyboard.press('Escape')
  await chooseDocument(app, /^Passport/)
  await expectPage(app, 'Check your image')
  for (const trace of traces) await expect.poll(() => readDisk(app)).toMatch(trace)

  await press(app, 'Cancel', 'Profile')
  await logOut(app)
  await signIn(app)
  for (const trace of traces) await expect.poll(() => readDisk(app)).not.toMatch(trace)
  expect(await app.content()).not.toMatch(/Milo|ab 12 34 56 c/)
})

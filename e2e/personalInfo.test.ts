import type { Page } from '@playwright/test'
import { comeBack, leave, signIn } from './client'
import { choose, pdf, photo } from './files'
import { button, field, press, refresh, tab, text } from './find'
import { expect, test } from './journey'
import { pickAddress } from './registration'
import { getBodies, holdBack } from './requests'
import { expectInSight } from './sight'

const code = (app: Page) => app.getByRole('textbox', { name: 'Promo code' })
const street = (app: Page) => app.getByRole('textbox', { name: 'Address 1st line' })

const openInfo = async (app: Page, name?: string) => {
  await signIn(app, name)
  await press(app, 'Profile', 'Personal info')
}

const activate = async (app: Page, typed: string) => {
  await code(app).fill(typed)
  await press(app, 'Activate code')
}

const closeSheet = async (app: Page) => {
  await press(app, 'Close')
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

test('a client who has just signed up reads the reference and the e-mail, and nothing to change', async ({
  app,
}) => {
  await openInfo(app, 'nina')
  await expectInSight(text(app, 'nina@example.com'))
  await expectInSight(button(app, 'Enter a promo code'))
  await expect(text(app, /^(Address|Full name|Phone|Source of wealth|Email us.*)$/)).toHaveCount(0)
})

test('the phone can be changed with two-factor on, and its journey comes back', async ({ app, platform }) => {
  await openInfo(app)
  await expectInSight(text(app, 'Employment status'))
  await expect(button(app, 'Change phone number')).toHaveCount(0)
  const client = { tfa: 'ENABLED', wealth_source: 'GIFT', other_wealth_source: 'My aunt' }
  await platform.control('clients/anna@example.com', { client }, 'PATCH')
  await refresh(app)
  await expect(text(app, 'My aunt')).toBeVisible()
  await press(app, 'Change phone number')
  await expect(text(app, 'Confirm your identity')).toBeVisible()
  await press(app, 'Cancel')
  await expectInSight(text(app, 'Full name'))
})

test('a refused promo code is explained on its field, and an accepted one holds though the reload fails', async ({
  app,
  platform,
}) => {
  await openInfo(app)
  await press(app, 'Enter a promo code', 'Activate code')
  await expectInSight(text(app, 'Promo code can’t be empty'))
  await activate(app, 'NOPE')
  await expectInSight(app.getByRole('dialog').getByText('This promo code is not valid'))
  await expect(text(app, 'This promo code is not valid')).toHaveCount(1)
  await closeSheet(app)
  await press(app, 'Enter a promo code')
  await expect(code(app)).toHaveValue('')
  await expect(text(app, 'This promo code is not valid')).toHaveCount(0)

  await platform.control('rules', { path: '/promocodes/status/', status: 500, body: {} })
  await activate(app, 'FIFTY')
  await expectInSight(
    text(app, "You'll receive your bonus of £50 when opening any account and investing £100 Ts&Cs apply."),
  )
  await closeSheet(app)
  await expect(text(app, 'Applied')).toBeVisible()
})

test('a refusal after the sheet has closed leaves no mark, and a lost answer is looked for', async ({
  app,
  platform,
}) => {
  await openInfo(app)
  await press(app, 'Enter a promo code')
  const release = await holdBack(app, '**/promocodes/apply/')
  await activate(app, 'NOPE')
  await expect(button(app, 'Activate code')).toBeDisabled()
  await closeSheet(app)
  await press(app, 'Enter a promo code')
  await release()
  await expect(button(app, 'Activate code')).toBeEnabled()
  await expect(text(app, 'This promo code is not valid')).toHaveCount(0)

  await platform.control('rules', { path: '/promocodes/apply/', status: 0, carryOut: true })
  await activate(app, 'WELCOME')
  await expectInSight(text(app, 'Congratulations!'))
})

test('the typed address outlives a refresh, and is added once though its answer is lost', async ({
  app,
  platform,
}) => {
  await openInfo(app)
  await press(app, 'Edit address')
  await street(app).fill('7 Orchard Lane')
  await leave(app)
  await comeBack(app)
  await platform.control('rules', { path: '/contacts/*/addresses/', status: 0, carryOut: true })
  await platform.control('rules', { method: 'GET', path: '/contacts/', status: 0, times: 99 })
  await press(app, 'Save')
  await expectInSight(text(app, 'Something went wrong'))
  await expect(button(app, 'Save')).toBeEnabled()
  await platform.control('rules', undefined, 'DELETE')
  await press(app, 'Save')
  await expectInSight(text(app, /^7 Orchard Lane, /))
  const sent = (await platform.requests({ method: 'POST' })).filter(({ path }) =>
    path.endsWith('/addresses/'),
  )
  expect(sent.map(({ body }) => body)).toMatchObject([{ street: '7 Orchard Lane' }])
})

test('who moves house is asked how long they have lived there, whatever the old home says', async ({
  app,
  platform,
}) => {
  const [years, months] = [field(app, 'Years'), field(app, 'Months')]
  await openInfo(app)
  await press(app, 'Edit address')
  await expect(years).toHaveValue('5')
  // A field that was drawn anew would lose the focus, and the rest of the postcode with it.
  await field(app, 'Postcode').clear()
  await field(app, 'Postcode').pressSequentially('LS1 1AA')
  await expect(field(app, 'Postcode')).toHaveValue('LS1 1AA')
  await expect(years).toHaveValue('')

  await tab(app, 'Search by postcode').click()
  await pickAddress(app, 'ST1 1AA')
  await months.fill('4')
  await pickAddress(app, 'ST1 1AA')
  await expect(months).toHaveValue('')
  await months.fill('1')
  await press(app, 'Save')
  await expectInSight(text(app, /ST1 1AA$/))
  // The form says so, too, before it is sent.
  await expect
    .poll(() => getBodies(platform, 'POST', /addresses/))
    .toMatchObject([{ postcode: 'ST1 1AA', months_at_address: 1 }])
})

test('an address that is saved after the client has left takes them nowhere', async ({ app }) => {
  await openInfo(app)
  await press(app, 'Edit address')
  await street(app).fill('7 Orchard Lane')
  const release = await holdBack(app, '**/addresses/')
  await press(app, 'Save')
  await expect(button(app, 'Save')).toBeDisabled()
  await press(app, 'Go back')
  const reload = app.waitForResponse('**/contacts/')
  await release()
  await (await reload).finished()
  await expectInSight(text(app, /^7 Orchard Lane, /))
  await press(app, 'Edit address')
  await expect(street(app)).toHaveValue('7 Orchard Lane')
})

test('a picture that can’t be read says so; the next one stands, though its answer is lost', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await press(app, 'Profile', 'Change your profile picture')
  await choose(app, 'Upload', { ...pdf, name: 'broken.png', mimeType: 'image/png' })
  await expectInSight(text(app, /^(Unable to load selected image|Something went wrong)$/))
  await platform.control('rules', { path: '/client/avatar/', status: 0, carryOut: true })
  await choose(app, 'Upload', photo)
  await expect(text(app, 'AE')).toHaveCount(0)
  await press(app, 'Continue')
  await expect(button(app, 'Change your profile picture').locator('img')).toHaveAttribute('src', /uploads/)
  expect(await platform.requests({ path: '/client/avatar/' })).toHaveLength(1)
})

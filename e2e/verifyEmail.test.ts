/*
 * Has a verification mail sent, follows its link in a second page and looks at what the app shows
 * on return. The tests read both sides: the page for notices and buttons, and the platform's
 * record of requests for the address that a mail was asked for. Ben's owner is set to unverified
 * before the sign-in, so that the panel offers to verify.
 */
import type { Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { expectInSight } from './sight'

const path = '/client/verification_email/'
const field = (app: Page) => app.getByRole('textbox', { name: 'New email address' })
const sent = (app: Page) => app.getByText('New email was sent to your email address')
/**
 * Holds one body for each request, so an expected list of one also rules out a second mail.
 */
const getSent = async ({ requests }: Platform) => (await requests({ path })).map(({ body }) => body)

/** The client leaves the app for the mail, follows its link, and comes back. */
const verifyByMail = async (app: Page, { url }: Platform, address: string) => {
  await leave(app)
  const mail = await app.context().newPage()
  await mail.goto(url)
  // The link is looked for inside what carries the address, so that a mail to someone else isn't
  // followed.
  await mail.getByText(address).getByRole('link', { name: 'Verify email' }).click()
  await expect(mail.getByText(`${address} is verified`)).toBeVisible()
  await mail.close()
  await comeBack(app)
}

const openFromPanel = async (app: Page, name: string) => {
  await signIn(app, name)
  // Without `exact`, any text that contains the word would match, in capitals or not.
  await app.getByText('verify', { exact: true }).click()
  await expectInSight(app.getByText('Verify email address'))
}

test('a client without an owner has the mail sent to the address of the sign-up, and can follow it', async ({
  app,
  platform,
}) => {
  await openFromPanel(app, 'nina')
  await expectInSight(app.getByText('nina@example.com'))
  await expect(button(app, 'Change')).toHaveCount(0)
  // While the answer is held back, the disabled button can be seen and the client can move on.
  // Released only on the profile, it must bring the notice there and leave the client on that
  // page.
  const release = await holdBack(app, `**${path}`)
  await press(app, 'Resend email')
  await expect(button(app, 'Resend email')).toBeDisabled()
  await press(app, 'Go back', 'Profile')
  await release()
  await expectInSight(sent(app))
  await expectInSight(button(app, 'Personal info'))
  expect(await getSent(platform)).toEqual([{ email: 'nina@example.com' }])

  await press(app, 'Go back')
  await expectInSight(app.getByText('Your email is not verified'))
  await verifyByMail(app, platform, 'nina@example.com')
  await expect(app.getByText('Your email is not verified')).toHaveCount(0)
})

test('a corrected address outlives a refresh, and gets the mail', async ({ app, platform }) => {
  const setOwner = (owner: object) => platform.control('clients/ben@example.com', { owner }, 'PATCH')
  // Comes before the sign-in, so that the app's timers run on the clock that is moved below.
  await app.clock.install()
  await setOwner({ email_verified: false })
  await openFromPanel(app, 'ben')
  await press(app, 'Change')
  await expect(field(app)).toHaveValue('ben@example.com')
  await field(app).fill('')
  await press(app, 'Save changes')
  await expectInSight(app.getByText('Email can’t be empty'))

  await field(app).fill(' Ben.New@Example.com ')
  // With a middle name the refresh brings an owner that differs from the one loaded before, while
  // the typed address isn't saved yet.
  await setOwner({ email_verified: false, middle_name: 'Lee' })
  // Listening starts before the client is back, or the answer could pass unnoticed.
  const reload = app.waitForResponse('**/contacts/')
  await leave(app)
  // Three minutes, after which the passcode is asked for.
  await app.clock.fastForward('03:00')
  await comeBack(app)
  await typePasscode(app)
  // A response is reported before its body is complete, so the end of the body is awaited too.
  await (await reload).finished()
  await press(app, 'Save changes')
  await expectInSight(app.getByText('Email successfully changed'))
  await expectInSight(app.getByText('ben.new@example.com'))
  await press(app, 'Resend email')
  await expectInSight(sent(app))
  await expect(button(app, 'Profile')).toBeVisible()
  expect(await getSent(platform)).toEqual([{ email: 'ben.new@example.com' }])
})

test('an address that is verified in the mail counts as soon as the client is back', async ({
  app,
  platform,
}) => {
  await platform.control('clients/ben@example.com', { owner: { email_verified: false } }, 'PATCH')
  await openFromPanel(app, 'ben')
  await verifyByMail(app, platform, 'ben@example.com')
  // Checked before going back: the open page itself must have learnt that nothing is left to
  // verify.
  await expect(button(app, 'Resend email')).toBeDisabled()
  await press(app, 'Go back')
  await expect(app.getByTestId('dashboard')).toBeVisible()
  await expect(app.getByText('Your email is not verified')).toHaveCount(0)
})

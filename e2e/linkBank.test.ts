import type { Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { openLink } from './device'
import { button, press } from './find'
import { decideAtBank, openBank, openChooser } from './funding'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { expectInSight } from './sight'

const setups = { method: 'POST', path: '/open-banking/data/' }

const getCard = (app: Page) => app.getByText(/^(Instant bank transfer|Link another account)$/)

const uploadStatement = async (app: Page) => {
  await press(app, 'Upload')
  const [chooser] = await Promise.all([app.waitForEvent('filechooser'), press(app, 'Choose from files')])
  await chooser.setFiles({
    name: 'statement.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4'),
  })
  await expectInSight(app.getByLabel('Uploaded'))
}

test('a bank is linked at the second try, and funding goes on', async ({ app, platform }) => {
  await signIn(app, 'ben')
  await openChooser(app, 32)
  await (await openBank(app, () => getCard(app).dblclick())).close()
  expect(await platform.requests(setups)).toHaveLength(1)

  await press(app, 'How Open Banking works')
  await expectInSight(app.getByText('We offer Open Banking'))
  const back = await decideAtBank(await openBank(app, () => press(app, 'Set up Open Banking')))
  await expectInSight(back.getByText('Instant bank transfer is now available'))
  await press(back, 'Add funds now')
  await expectInSight(back.getByText('Link another account'))
  await back.keyboard.press('Escape')
  await expectInSight(button(back, 'Options'))
})

test('an answer without an address fails, and a refusal at the bank leads back to the chooser', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await openChooser(app, 32)
  await platform.control('rules', { ...setups, status: 200, body: { id: 9 } })
  await getCard(app).click()
  await expect(app.getByText('Something went wrong')).toBeVisible()

  const back = await decideAtBank(await openBank(app, () => getCard(app).click()), 'Reject')
  await expectInSight(back.getByText('Open Banking has not been set up.'))
  await press(back, 'Continue')
  await expectInSight(getCard(back))
  await back.keyboard.press('Escape')
  await expectInSight(button(back, 'Options'))
})

test("a statement can be sent from its account's card, also after a visit to the bank", async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openChooser(app, 12)
  await (await openBank(app, () => getCard(app).click())).close()
  const card = app.getByTestId('bank-account-3')
  await card.click()
  await expectInSight(app.getByText('We need help verifying your bank account details', { exact: true }))
  await uploadStatement(app)
  await press(app, 'Continue')
  await expectInSight(card.getByText('Awaiting verification'))
  await expect(card).not.toContainText('Upload bank statement')
  expect(await platform.requests({ method: 'POST', path: '/bank-accounts/3/files/' })).toHaveLength(1)
})

test('each statement has its own page, whatever a reload brings', async ({ app, platform }) => {
  await app.clock.install()
  await signIn(app)
  await openChooser(app, 12)
  await (await openBank(app, () => getCard(app).click())).close()
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', {
    approve: true,
    awaiting: true,
  })
  await openLink(app, return_uri)
  await expectInSight(app.getByText('(1 of 2)'))
  await uploadStatement(app)

  await platform.control('requests', undefined, 'DELETE')
  await leave(app)
  await app.clock.fastForward(121_000)
  await comeBack(app)
  await typePasscode(app)
  await expect.poll(() => platform.requests({ path: '/bank-accounts/' })).toHaveLength(2)
  await expectInSight(app.getByText('Account number: 34567890'))
  await press(app, 'Continue')
  await expectInSight(app.getByText('(2 of 2)'))
  await expect(app.getByRole('button', { name: 'Continue' })).toBeDisabled()
  await app.keyboard.press('Escape')
  await expectInSight(app.getByText('(1 of 2)'))
  await press(app, 'Continue')
  await expectInSight(app.getByText('(2 of 2)'))
  await press(app, 'Skip')
  await expectInSight(app.getByText('Bank account verification'))
  await press(app, 'Continue')
  // The chooser comes back as it was left: perhaps scrolled down to the card.
  await app.getByText('How do you want to fund').scrollIntoViewIfNeeded()
  await expectInSight(app.getByText('How do you want to fund'))
})

test('back from the first statement shows how the linking has ended', async ({ app }) => {
  await signIn(app)
  await openChooser(app, 12)
  const back = await decideAtBank(await openBank(app, () => getCard(app).click()))
  await expectInSight(back.getByText('We need help verifying your bank account details'))
  await back.keyboard.press('Escape')
  await expectInSight(back.getByText('Instant bank transfer is now available'))
  await press(back, 'Skip')
  await expect(back.getByText('How do you want to fund')).toBeVisible()
})

test('an address that comes late leaves alone the journey that the client has begun since', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await openChooser(app, 32)
  const release = await holdBack(app, '**/open-banking/data/')
  await getCard(app).click()
  await app.getByText('Manual bank transfer').click()
  await app.getByRole('textbox', { name: 'Amount' }).fill('500')
  await release()
  await press(app, 'Continue')
  await expectInSight(app.getByText('Brimvale bank details for your transfer'))
  // The bank details don't wait for it.
  await expect.poll(() => platform.requests({ method: 'POST', path: '/topups/goal/32/' })).toHaveLength(1)
  expect(app.context().pages()).toHaveLength(1)
})

test('below the way back from the bank lies the transfer that the client has begun meanwhile', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openChooser(app, 12)
  await (await openBank(app, () => getCard(app).click())).close()
  await app.getByText('Manual bank transfer').click()
  await app.getByRole('textbox', { name: 'Amount' }).fill('500')
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  await openLink(app, return_uri)
  await expectInSight(app.getByText('We need help verifying your bank account details'))
  await app.keyboard.press('Escape')
  await expectInSight(app.getByText('Instant bank transfer is now available'))
  await app.keyboard.press('Escape')
  await expect(app.getByRole('textbox', { name: 'Amount' })).toHaveValue('500')
  await press(app, 'Continue')
  await expectInSight(app.getByText('Brimvale bank details for your transfer'))
})

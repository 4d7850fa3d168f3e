/*
 * Takes a client through the ISA transfer form and checks both sides of it: what the screen says,
 * and which bodies `getSent` finds among the POST requests that reached the platform. Two helpers
 * share the common steps: `startFromRainyDay` reaches the form from portfolio 15, and `fillIn`
 * completes it. Answers are bent with `platform.control('rules', …)` or kept waiting with
 * `holdBack`, and this has to happen before the press that sends the request. After a reload or a
 * fresh `goto` the passcode has to be typed before the form can be used again.
 */
import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { signDeclaration } from './createPortfolio'
import { getEvents, openLink, readDisk, untilStored } from './device'
import { button, press, text } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { holdBack, setFlags } from './requests'
import { expectInSight } from './sight'
import { openTab } from './tabs'
import { account, field, getSent, openISAForm, option, pick, pickProvider, pickSize, tick } from './transfers'

const path = '/portfolios/transfer-isa/'
const destination = (app: Page) => app.getByTestId('transfer-destination')
const submitted = (app: Page) => text(app, 'ISA Transfer Submitted')

/**
 * The last step clicks the box and doesn't set it, so a second call on a form that is still ticked
 * would clear it. Tests that go on with the same form change single fields instead.
 */
const fillIn = async (app: Page, provider: string, number: string) => {
  await pickProvider(app, provider)
  await account(app).fill(number)
  await pickSize(app, 'All')
  await tick(app).click()
}

/**
 * The wait for "Rainy day" proves that the form took its destination from the portfolio it was
 * opened from. Later bodies rely on that when they expect `portfolio_id: 15`.
 */
const startFromRainyDay = async (app: Page) => {
  await signIn(app)
  await openPortfolio(app, 15)
  await press(app, 'Complete online form')
  await expect(destination(app)).toContainText('Rainy day')
}

test('a client sends the form that was filled in for them, into a new ISA', async ({ app, platform }) => {
  await signIn(app, 'ben')
  await text(app, 'Your ISA transfer is ready to send').click()
  await signDeclaration(app)
  await expect(button(app, 'Existing ISA provider, Old ISA Co')).toBeVisible()
  await expect(account(app)).toHaveValue('12345678')
  await expect(button(app, /All of my ISA with this provider$/)).toBeVisible()
  await expect(destination(app)).toContainText('Create new DIY portfolio')
  // The destination can be read but not changed: the words are there, yet no button carries them.
  await expect(button(app, /^Create new DIY portfolio/)).toHaveCount(0)

  // The box is still empty, so this Submit has to stop at the message and move the focus to it.
  await press(app, 'Submit')
  await expectInSight(text(app, 'This field is required'))
  await expect(text(app, 'This field is required')).toBeFocused()
  // Following the link next to the box must not tick it, which is checked once the new tab is
  // closed.
  const terms = await openTab(app, () => app.getByRole('link', { name: 'Terms and Conditions' }).click())
  await terms.close()
  await expect(tick(app)).not.toBeChecked()
  await tick(app).click()
  await press(app, 'Submit')
  await expectInSight(submitted(app))
  // One entry in the list also proves that the first Submit, without the tick, sent nothing. A new
  // portfolio has no id yet, so `portfolio_id` is null.
  expect(await getSent(platform, path)).toEqual([
    {
      portfolio_id: null,
      isa_provider_id: 3,
      isa_provider_name: null,
      isa_account: '12345678',
      transfer_current_year: 'YES',
      transfer_previous_years: 'ALL',
      previous_years_amount: null,
      transfer_details: true,
    },
  ])
  // Escape must not close the confirmation; the way on is Continue.
  await app.keyboard.press('Escape')
  await expectInSight(submitted(app))
  await press(app, 'Continue')
  await expectInSight(text(app, 'Old ISA Co 12345678'))
  await press(app, 'Go back')
  await expect(text(app, 'Total balance')).toBeVisible()
  await expect(app.getByText('Your ISA transfer is ready to send')).toHaveCount(0)
})

test('a part of an ISA moves, and the client gets to the form to sign', async ({ app, platform }) => {
  await startFromRainyDay(app)
  await pickProvider(app, 'Harbour Savings')
  await account(app).fill('HS-1')
  await pickSize(app, 'Part')
  await tick(app).click()
  await press(app, 'Submit')
  const nothingMoves = text(
    app,
    'Please choose whether you’d like to transfer your current or previous tax year ISA.',
  )
  // "Part" alone doesn't say which tax year moves. Answering "Yes" for the current year clears the
  // message without another Submit.
  await expectInSight(nothingMoves)
  await app
    .getByRole('radiogroup', { name: 'from the current tax year' })
    .getByRole('radio', { name: 'Yes' })
    .click()
  await expect(nothingMoves).toHaveCount(0)

  await option(app, 'Yes, transfer part of my previous').click()
  const amount = field(app, 'Amount from previous tax years')
  // A zero is refused like an empty amount.
  await amount.fill('0')
  await press(app, 'Submit')
  await expectInSight(text(app, 'Please enter a value'))
  await amount.fill('')
  // Typed key by key, so the field can correct the text as it grows: the third decimal of
  // 1,234.567 is dropped. The body further down carries the same amount without its comma,
  // '1234.56'.
  await amount.pressSequentially('1,234.567')
  await expect(amount).toHaveValue('1,234.56')

  // With the answer held back the form stays in the middle of sending. Neither Escape nor "Go
  // back" may leave it then, or the client would never see the final step that the answer brings.
  const release = await holdBack(app, `**${path}`)
  await press(app, 'Submit')
  await expect(button(app, 'Submit')).toBeDisabled()
  await app.keyboard.press('Escape')
  await press(app, 'Go back')
  await release()
  await expectInSight(text(app, 'Final Step Required'))
  expect(await getSent(platform, path)).toMatchObject([
    {
      portfolio_id: 15,
      transfer_current_year: 'YES',
      transfer_previous_years: 'PART',
      previous_years_amount: '1234.56',
    },
  ])
  // The event says PARTIAL where the request says PART.
  await expect
    .poll(() => getEvents(app, 'transfer_submit'))
    .toMatchObject([{ provider: 'Harbour Savings', transfer_size: 'PARTIAL' }])

  // Only the answer to the transfer names the form's address, so a restart must not lose it.
  await untilStored(app, '/transfer-signature/')
  await app.reload()
  await typePasscode(app)
  await expectInSight(text(app, /requires a physical signed form/))
  // Once the form to sign has been opened, the client is back at the portfolio, the card is gone,
  // and the stored address has to leave the disk too.
  await openTab(app, () => press(app, 'Go to final step'))
  await expectInSight(button(app, 'Options'))
  await expect(text(app, 'Rainy day').first()).toBeVisible()
  await expect(app.getByTestId('transfer-isa-card')).toHaveCount(0)
  await expect.poll(() => readDisk(app)).not.toContain('/transfer-signature/')
})

test('a form to sign that can’t be opened keeps its screen, and gets a way out', async ({
  app,
  platform,
}) => {
  await startFromRainyDay(app)
  await fillIn(app, 'Quill Invest', 'Q12345')
  // The transfer itself succeeds, but its link is no address that can be opened.
  const body = { portfolio_id: 15, isa_provider_id: 5, jotform_link: 'nowhere' }
  await platform.control('rules', { path, status: 200, body })
  await press(app, 'Submit')
  await expectInSight(text(app, /requires an electronic signature/))
  // "Cancel" is offered only after opening has failed. Until then the final step is the one way
  // on.
  await expect(button(app, 'Cancel')).toHaveCount(0)
  await press(app, 'Go to final step')
  await expect(text(app, 'Something went wrong')).toBeVisible()
  await press(app, 'Cancel')
  await expectInSight(button(app, 'Options'))
})

test('from a ready-made ISA the client chooses the destination, and each provider checks its numbers', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 20)
  await press(app, 'Options', 'Transfer an ISA')
  // Portfolio 20 isn't taken as the destination, although the form was opened from it.
  await expect(destination(app)).toContainText('Choose portfolio')
  await expect
    .poll(() => getEvents(app, 'transfer_click'))
    .toEqual([{ transfer_type: 'ISA', screen: 'PortfolioOptionsSheet' }])
  await press(app, 'Submit')
  await expectInSight(text(app, 'Please select destination of ISA transfer'))
  await pick(app, /^Choose portfolio/, /^Rainy day/)
  await expect(text(app, 'Please select destination of ISA transfer')).toHaveCount(0)

  // Seven digits are one short: other tests send '12345678' to the same provider and get through.
  await fillIn(app, 'Old ISA Co', '1234567')
  await press(app, 'Submit')
  await expectInSight(text(app, 'ISA account is in the wrong format for this provider'))
  await pickProvider(app, 'Quill Invest')
  // This lacks the Q; 'Q12345' is accepted in the test above.
  await account(app).fill('12345')
  await press(app, 'Submit')
  await expectInSight(text(app, 'Quill account numbers are a Q and five digits'))
  // With "Other" the number stays as it was and passes, but the provider now needs a name. The
  // body then carries that name and a null id.
  await pickProvider(app, 'Other')
  await press(app, 'Submit')
  await expectInSight(text(app, 'ISA provider name cannot be empty'))
  await field(app, 'If other, please specify').fill('Corner Bank')

  await platform.control('rules', {
    path,
    status: 400,
    body: { errors: [{ code: 'no', message: 'Not today' }] },
  })
  await press(app, 'Submit')
  await expect(text(app, 'Not today')).toBeVisible()
  const panel = '/portfolios/close-isa-panel/'
  await platform.control('rules', { path: panel, status: 500, body: {} })
  // Listening starts before the press, because the answer could otherwise arrive unheard. The
  // failure to close the panel must not spoil a transfer that went through.
  const closed = app.waitForResponse(`**${panel}`)
  await press(app, 'Submit')
  await (await closed).finished()
  await expectInSight(submitted(app))
  // Counted at once: an `expect` that retries would wait until such a toast has gone.
  expect(await text(app, 'Something went wrong').count()).toBe(0)
  // Index 1, because the request that was answered with "Not today" is on the record as well.
  expect((await getSent(platform, path))[1]).toMatchObject({
    portfolio_id: 15,
    isa_provider_id: null,
    isa_provider_name: 'Corner Bank',
    isa_account: '12345',
  })
  // Neither page asks for the transfer any longer.
  await expect
    .poll(() => getSent(platform, '/portfolios/close-isa-panel/'))
    .toEqual(expect.arrayContaining([{ portfolio_id: 15 }, { portfolio_id: 20 }]))
})

test('a transfer whose answer was lost is found after a restart, and not sent again', async ({
  app,
  platform,
}) => {
  await startFromRainyDay(app)
  // As pasted. The platform keeps no blanks at the ends.
  await fillIn(app, 'Harbour Savings', '87654321 ')
  // Status 0 with `carryOut` means that the transfer is made but its answer never arrives. The
  // list of transfers fails as well, so the app can't find out straight away what became of it.
  await platform.control('rules', { path, status: 0, carryOut: true })
  await platform.control('rules', { path: '/portfolios/15/transfers-from-nominess/', status: 0, times: 99 })
  await press(app, 'Submit')
  await expect(text(app, 'Something went wrong')).toBeVisible()
  await platform.control('rules', undefined, 'DELETE')

  // A full load, so nothing held in memory can help to recognise the transfer.
  await app.goto(new URL('/dashboard/transfer-isa/?portfolioId=15', app.url()).href)
  await typePasscode(app)
  await fillIn(app, 'Harbour Savings', '87654321 ')
  await press(app, 'Submit')
  await expectInSight(submitted(app))
  // The second Submit found the first transfer, in spite of the blank typed after the number, and
  // sent no other.
  expect(await getSent(platform, path)).toHaveLength(1)
})

test('without the progress bar an old transfer isn’t taken for a lost one, and a new ISA is found', async ({
  app,
  platform,
}) => {
  await setFlags(platform, { 'altus-progress-bar': false, 'altus-progress-bar-new-portfolios': false })
  await signIn(app)
  await openISAForm(app)
  await pick(app, /^Choose portfolio/, /^Rainy day/)
  await fillIn(app, 'Old ISA Co', '12345678')
  // No `carryOut` here: nothing was transferred, so the app has to report the failure and not take
  // an older transfer for this one.
  await platform.control('rules', { path, status: 0 })
  await press(app, 'Submit')
  await expect(text(app, 'Something went wrong')).toBeVisible()

  await pick(app, /^Rainy day/, /^Create new DIY portfolio/)
  // This time the transfer is carried out and only the answer is lost, so the same press has to
  // end in success.
  await platform.control('rules', { path, status: 0, carryOut: true })
  await press(app, 'Submit')
  await expectInSight(submitted(app))
  await press(app, 'Continue')
  await expectInSight(button(app, 'Transfer an ISA'))
})

test('the cash page, and a link that names no ISA, lead to the form too', async ({ app }) => {
  await signIn(app)
  await app.getByTestId('portfolio-4').click()
  await button(app, 'Withdraw cash').waitFor()
  await openISAForm(app)
  await expect
    .poll(() => getEvents(app, 'transfer_click'))
    .toEqual([{ transfer_type: 'ISA', screen: 'PortfolioScreen' }])
  // Something for the link to wipe: the form it opens must start empty.
  await account(app).fill('1')
  await openLink(app, 'brimvale://dashboard/transfer-isa/?portfolioId=999')
  await expect(account(app)).toHaveValue('')
  await expect(destination(app)).toContainText('Choose portfolio')
  await press(app, 'Go back')
  await expect(text(app, 'Total balance')).toBeVisible()
})

test('so does the button of a story', async ({ app }) => {
  await signIn(app)
  await expect(button(app, 'Old ISAs')).toBeVisible()
  await openLink(app, 'brimvale://dashboard/story/2/')
  // Looked up inside the story, because the dashboard has a button of the same name.
  await app
    .getByTestId('story-screen')
    .getByRole('button', { name: 'Transfer an ISA' })
    .click({ timeout: 30_000 })
  await expectInSight(text(app, 'Application to transfer existing ISA to Brimvale'))
})

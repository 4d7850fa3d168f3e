import { signIn } from './client'
import {
  beginPortfolio,
  getCreations,
  getPatches,
  passPensionSheet,
  pickCard,
  signDeclaration,
} from './createPortfolio'
import { openLink } from './device'
import { openETF, openRange, searchField } from './etfRange'
import { button, press, text } from './find'
import { expect, test } from './journey'
import { expectPage, passIntro, register } from './registration'
import { setFlags } from './requests'
import { expectInSight } from './sight'

const refusal = { status: 400, body: { errors: [{ code: 'refused', message: 'Not today' }] } }
const ready = "You're ready to start investing!"

test('a DIY portfolio is opened in the chosen account, and begins without ETFs', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await beginPortfolio(app, 'ISA')
  await expect(button(app, /^Retirement portfolio/)).toHaveCount(0)
  await button(app, /^Do it yourself/).dblclick()
  await openETF(app, 'World Equity')
  await press(app, 'Add to portfolio')
  await expectInSight(text(app, '1 security'))
  await press(app, 'Review', 'Review and continue', 'Save and continue')
  await expectInSight(text(app, ready))
  await press(app, 'Continue')
  await expect(button(app, 'Options')).toBeVisible()
  expect(await getCreations(platform)).toEqual([
    { regulatory_type: 'ISA', manage_type: 'DIY', is_default_preset_used: false },
  ])
  expect(await getPatches(platform)).toEqual([{ completed: true }])
})

test('a creation that is refused ends on the dashboard with its reason, and can be begun again', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await platform.control('rules', { method: 'POST', path: '/portfolios/', ...refusal })
  await beginPortfolio(app, 'ISA', 'Do it yourself')
  await expectInSight(text(app, 'Not today'))
  await press(app, 'Create Portfolio or Transfer', 'Create portfolio')
  await expectPage(app, 'Select an account')
  await press(app, 'Go back')

  await openLink(app, 'https://www.brimvale.example/create-new-portfolio/')
  await pickCard(app, 'General account')
  await expectPage(app, 'Choose investment service')
  // The link begins anew also in the middle of its own journey.
  await openLink(app, 'https://www.brimvale.example/create-new-portfolio/')
  await expectPage(app, 'Select an account')
  await press(app, 'Cancel')
  await expectInSight(button(app, 'Create Portfolio or Transfer'))
})

test('while the orders can’t be loaded, a new portfolio waits for its ETFs, and never on an empty page', async ({
  app,
  platform,
}) => {
  await platform.control('rules', { method: 'GET', path: '/pending_orders/', status: 500, times: 99 })
  await signIn(app)
  await beginPortfolio(app, 'ISA', 'Do it yourself')
  await expectInSight(button(app, 'Try again'))
  await app.keyboard.press('Escape')
  await press(app, 'Close')
  await expectInSight(button(app, 'Create Portfolio or Transfer'))
})

test('a client with nothing but cash begins in its section', async ({ app }) => {
  await signIn(app, 'nina')
  await expect(button(app, 'Create Portfolio or Transfer')).toHaveCount(0)
  await press(app, 'Create General portfolio')
  await expectPage(app, 'Choose investment service')
})

test('while the managed service is closed, DIY is offered in its place', async ({ app, platform }) => {
  await setFlags(platform, { 'new-questionnaire': false })
  await signIn(app)
  await beginPortfolio(app, 'General account', 'Morrowfold portfolios')
  await expectInSight(text(app, 'New Morrowfold portfolios are temporarily unavailable'))
  await app.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  await expect(app.getByRole('dialog')).toHaveCount(0)
  await pickCard(app, 'Managed for you')
  await expectInSight(text(app, 'New Managed portfolios are temporarily unavailable'))
  await press(app, 'Continue to DIY')
  await expect(searchField(app)).toBeVisible()
  // None is created: the app takes up one that Anna has left unfinished.
  expect(await getCreations(platform)).toEqual([])
})

test('Ben signs for an ISA and for a pension, and takes the retirement portfolio', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await press(app, 'Open an ISA', 'Continue')
  await signDeclaration(app)
  await expectPage(app, 'Choose investment service')
  await press(app, 'Cancel')

  await beginPortfolio(app, 'Personal Pension')
  await passPensionSheet(app)
  await signDeclaration(app)
  await signDeclaration(app)
  await pickCard(app, 'Retirement portfolio')
  await expectPage(app, "You've selected Brimvale's Darerudoz pension portfolio")
  await expect(button(app, 'Go back')).toHaveCount(0)
  await press(app, 'Continue')
  await expect(app.getByText('Key Features document (Darerudoz pension)')).toBeVisible()
  await press(app, 'Continue')
  await expectPage(app, 'Your portfolio has been created')
  expect(await getCreations(platform)).toEqual([
    { regulatory_type: 'SIPP', manage_type: 'MANAGED', preset_type: 'GROWTH', is_default_preset_used: true },
  ])
  expect(await getPatches(platform)).toEqual([{ completed: true }])
})

test('Milo registers before he signs for a pension, and his choice is kept', async ({ app }) => {
  await signIn(app, 'milo')
  await beginPortfolio(app, 'Personal Pension')
  await passPensionSheet(app)
  await passIntro(app)
  await register(app)

  await expectPage(app, 'Pension Plan Declarations')
  await signDeclaration(app)
  await signDeclaration(app)
  await expectInSight(button(app, /^Retirement portfolio/))
})

test('a portfolio from the ETF range becomes an ISA, or nothing', async ({ app, platform }) => {
  await signIn(app)
  await openRange(app)
  await openETF(app, 'World Equity')
  await press(app, 'Add to portfolio')
  await expectInSight(text(app, 'You can choose ISA, Personal Pension or General Account later'))
  await app.getByTestId('create-new-portfolio').click()
  await expectInSight(text(app, '1 security'))
  await openETF(app, 'US Technology')
  await press(app, 'Add to portfolio')
  await expectInSight(text(app, '2 securities'))
  await press(app, 'Review', 'Review and continue', 'Save and continue')

  await expectPage(app, 'Select an account')
  await press(app, 'Cancel')
  await app.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click()
  await platform.control('rules', { method: 'PATCH', path: '/portfolios/21/', ...refusal })
  await pickCard(app, 'ISA')
  await expectInSight(text(app, 'Not today'))
  await expect(text(app, ready)).toHaveCount(0)
  expect(await getPatches(platform)).toEqual([{ regulatory_type: 'ISA' }])

  await press(app, 'Continue')
  await expectInSight(text(app, ready))
  const { portfolios } = await platform.control<{ portfolios: Record<string, object> }>(
    'clients/anna@example.com',
  )
  expect(portfolios[21]).toMatchObject({ regulatory_type: 'ISA', completed: true })
})

/*
 * Tests how a client answers a login that is tried elsewhere, and how a mailed link sets up the
 * second factor. A request reaches the app by push, from the platform's list, or both, and what
 * the client decided is read from the posts that the platform received. Many tests tap where a
 * button will be, or look for something absent, so they first wait for a sign that the app has got
 * that far. The log keeps the whole test's answers, including those given while preparing it.
 */
import type { Page } from '@playwright/test'
import { choosePasscode, comeBack, leave, logIn, putDown, signIn, typePasscode } from './client'
import { openLink, receivePush, tapPush } from './device'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { findSpot, pressByScreenReader, tapOn } from './press'
import { untilHeard } from './requests'
import { expectInSight } from './sight'

const fromBrowser = {
  token: 'first',
  action: 'LOGIN' as const,
  device_type: 'browser',
  ip: '192.0.2.17',
  location: 'Leeds, United Kingdom',
}

const setTara = (platform: Platform, state: object) =>
  platform.control('clients/tara@example.com', state, 'PATCH')

const signInAsTara = async (app: Page, platform: Platform) => {
  await setTara(platform, { login_scope: 'fully_authorised' })
  await signIn(app, 'tara')
}

/**
 * Widens `action` from the literal 'LOGIN' to a string, so that a test can also ask for
 * 'ENABLE_2FA'.
 */
type Request = Omit<typeof fromBrowser, 'action'> & { action: string }

/** Somebody signs in elsewhere, and this phone gets a push. */
const ask = async (app: Page, platform: Platform, request: Request) => {
  // The platform knows of the request before the push arrives, so an app that looks it up at once
  // finds it there.
  await setTara(platform, { login_request: request })
  await receivePush(app, { '2fa': JSON.stringify(request) })
}

/**
 * Cuts each posted body down to the three fields that matter, in the order of the log, so that
 * `at(-1)` is the latest answer.
 */
const answers = async (platform: Platform) =>
  (await platform.requests({ method: 'POST', path: '/oauth/2fa/auth/' })).map(({ body }) => {
    const { key, action, remember } = body as Record<string, unknown>
    return { key, action, remember }
  })

const title = (app: Page) => app.getByText('Authorise login')
const button = (app: Page, name: string) => app.getByRole('button', { name })
const remember = (app: Page) => app.getByRole('checkbox', { name: 'Remember this new device for 30 days' })

/** Where "Allow access" comes to lie. The request that shows it is refused. */
const findAllow = async (app: Page, platform: Platform) => {
  // This request stays in the log as a refusal of 'first'. Tests that call this have to count it
  // among their answers.
  await ask(app, platform, fromBrowser)
  // Measured while the button is there. Later taps go to this place on the screen, whatever lies
  // on it then.
  const allow = await findSpot(button(app, 'Allow access'))
  await button(app, 'Refuse access').click()
  await expect(title(app)).toBeHidden()
  return allow
}

test('a login elsewhere is allowed once, and another one refused', async ({ app, platform }) => {
  await signInAsTara(app, platform)
  await ask(app, platform, fromBrowser)
  await expect(title(app)).toBeVisible()
  await expect(app.getByText('Request from Leeds, United Kingdom')).toBeVisible()
  await remember(app).click()
  // The second press must not send a second answer: the list below holds exactly one.
  await button(app, 'Allow access').dblclick()
  await expect(title(app)).toBeHidden()
  expect(await answers(platform)).toEqual([{ key: 'first', action: 'allow', remember: true }])

  // The platform still lists the request, but the client isn't asked again, and nothing covers the app.
  await setTara(platform, { login_request: fromBrowser })
  await leave(app)
  // The return makes the app look at the list again. Before that look is over, a missing question
  // would prove nothing.
  await untilHeard(app, '**/oauth/2fa/requests/', () => comeBack(app))
  // A click needs the button to be uncovered, so it fails if a sheet lies over the app.
  await app.getByTestId('menu').click()
  await expect(app.getByText('App version')).toBeVisible()

  await ask(app, platform, { ...fromBrowser, token: 'second' })
  await remember(app).click()
  await button(app, 'Refuse access').click()
  await expect(title(app)).toBeHidden()
  // The box was ticked, but a refusal doesn't ask to remember the device.
  expect((await answers(platform)).at(-1)).toEqual({ key: 'second', action: 'deny', remember: false })
})

test('whoever is busy on a page lets nobody in, neither as the question comes nor when another takes its place', async ({
  app,
  platform,
}) => {
  await signInAsTara(app, platform)
  const allow = await findAllow(app, platform)

  for (const [token, location] of [
    ['second', 'Paris, France'],
    ['third', 'Rome, Italy'],
  ] as const) {
    // Infinity less one is still Infinity, so the taps go on for as long as the question takes to
    // come. Once it is visible the count drops to 10, and `tapsLeft-- > 0` holds for ten more.
    let tapsLeft = Number.POSITIVE_INFINITY
    // Not awaited here, as the taps have to run on while the request arrives.
    const tapping = tapOn(app, allow, () => tapsLeft-- > 0)
    await ask(app, platform, { ...fromBrowser, token, location })
    await expect(app.getByText(`Request from ${location}`)).toBeVisible()
    tapsLeft = 10
    await tapping
  }
  // Just the refusal from `findAllow`. The taps answered neither 'second' nor 'third', which took
  // its place while it was still open.
  expect(await answers(platform)).toEqual([{ key: 'first', action: 'deny', remember: false }])
  await button(app, 'Allow access').click()
  await expect(title(app)).toBeHidden()
  expect((await answers(platform)).at(-1)).toEqual({ key: 'third', action: 'allow', remember: false })
})

test('whatever has lain over the question, it takes no press before it can have been read', async ({
  app,
  platform,
}) => {
  await signInAsTara(app, platform)
  const allow = await findAllow(app, platform)
  await app.getByRole('button', { name: 'Profile' }).click()

  // Each round has its own cover: first the app's dialog for logging out, then the app being left.
  // The request comes while the cover lies there and is uncovered afterwards.
  for (const [token, cover, uncover] of [
    [
      'second',
      () => button(app, 'Log out').click(),
      () => app.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click(),
    ],
    ['third', () => leave(app), () => comeBack(app)],
  ] as const) {
    await cover()
    await ask(app, platform, { ...fromBrowser, token })
    // Attached, not visible: the question has opened beneath the cover.
    await expect(title(app)).toBeAttached()
    // Waits until no veil is left from the opening, so that it can't be what holds off the taps
    // after the uncovering.
    await expect(app.getByTestId('veil')).toHaveCount(0)
    await uncover()
    let tapsLeft = 3
    await tapOn(app, allow, () => tapsLeft-- > 0)
    await button(app, 'Refuse access').click()
    await expect(title(app)).toBeHidden()
  }
  // One refusal from `findAllow` and one from each round. Had one of the three early taps counted,
  // there would be an 'allow' among them.
  expect((await answers(platform)).map(({ action }) => action)).toEqual(['deny', 'deny', 'deny'])
})

test('a newer request stays when the answer to the older one arrives, and owes it nothing', async ({
  app,
  platform,
}) => {
  await signInAsTara(app, platform)
  await ask(app, platform, fromBrowser)
  await remember(app).click()
  // Holds the answer back for ten minutes, far longer than the test needs. `release` below lets it
  // go at the chosen moment.
  await platform.control('rules', { path: '/oauth/2fa/auth/', status: 200, body: {}, delay: 600_000 })
  await button(app, 'Allow access').click()
  await expect.poll(() => answers(platform)).toHaveLength(1)
  await ask(app, platform, { ...fromBrowser, token: 'newer', location: 'Paris, France' })
  await expect(app.getByText('Request from Paris, France')).toBeVisible()
  // The tick was meant for the older request and must not pass to this one.
  await expect(remember(app)).not.toBeChecked()
  // Lets the old answer through and waits for the app's request for the client that follows it.
  // Only then does it mean something that the newer question is still there.
  await untilHeard(app, '**/client/', () => platform.control('release', {}))
  await expect(app.getByText('Request from Paris, France')).toBeVisible()
  await button(app, 'Allow access').click()
  await expect(title(app)).toBeHidden()
  expect((await answers(platform)).at(-1)).toEqual({ key: 'newer', action: 'allow', remember: false })
})

test('a refused answer says so, and the next request has its buttons', async ({ app, platform }) => {
  await signInAsTara(app, platform)
  await ask(app, platform, { ...fromBrowser, action: 'ENABLE_2FA' })
  await expect(app.getByText('2-factor authentication', { exact: true })).toBeVisible()
  // The offer to remember a device belongs to a login, not to switching on the second factor.
  await expect(remember(app)).toBeHidden()
  await platform.control('rules', { path: '/oauth/2fa/auth/', status: 400, body: { error: 'expired' } })
  await button(app, 'Activate 2-factor authentication').click()
  await expect(app.getByText('Request expired')).toBeVisible()
  await expect(button(app, 'Cancel')).toBeHidden()
  await ask(app, platform, { ...fromBrowser, token: 'next' })
  await expect(button(app, 'Allow access')).toBeVisible()
  await expect(app.getByText('Request expired')).toBeHidden()
  await app.keyboard.press('Escape')
  await expect(title(app)).toBeHidden()
})

test('a request that comes while the app is locked waits behind the passcode', async ({ app, platform }) => {
  await signInAsTara(app, platform)
  // There is no push here: the app finds the request in the platform's list after the reload,
  // which also locks it.
  await setTara(platform, { login_request: fromBrowser })
  await app.reload()
  await expect(app.getByText('Hello, Tara!')).toBeVisible()
  await expect.poll(() => platform.requests({ path: '/oauth/2fa/requests/' })).toHaveLength(1)
  // The sheet opens under the lock.
  await expect(title(app)).toBeAttached()
  // Together with the line above: the question is in the document and yet can't be seen. Alone,
  // this would also pass if it had never opened.
  await expect(title(app)).toBeHidden()
  await typePasscode(app)
  for (const part of [title(app), remember(app), button(app, 'Refuse access'), button(app, 'Allow access')])
    await expectInSight(part)
  await button(app, 'Allow access').click()
  await expect(title(app)).toBeHidden()
  expect(await answers(platform)).toEqual([{ key: 'first', action: 'allow', remember: false }])
})

test("a screen reader's press after ten idle minutes approves nothing", async ({
  page,
  appUrl,
  platform,
}) => {
  // The clock has to be replaced before the app loads, or its timers would run on the real one.
  // That is why this test opens the page itself and doesn't take the ready `app`.
  await page.clock.install()
  await page.goto(appUrl)
  await signInAsTara(page, platform)
  await ask(page, platform, fromBrowser)
  await expectInSight(button(page, 'Allow access'))
  await putDown(page, 600_000)
  // The press gets to the button without a finger on the screen, so a lock that merely covers the
  // question wouldn't stop it. It has to end at the passcode.
  await pressByScreenReader(button(page, 'Allow access'))
  await expect(page.getByText('Hello, Tara!')).toBeVisible()
  await typePasscode(page)
  await pressByScreenReader(button(page, 'Refuse access'))
  await expect(title(page)).toBeHidden()
  expect(await answers(platform)).toEqual([{ key: 'first', action: 'deny', remember: false }])
})

test('a push that also leads elsewhere still asks', async ({ app, platform }) => {
  await signInAsTara(app, platform)
  await setTara(platform, { login_request: fromBrowser })
  // The request goes along as an object here, where `ask` sends it as JSON text. The app has to
  // understand both.
  await tapPush(app, { '2fa': fromBrowser, url: 'brimvale://dashboard/portfolio/72/' })
  await expect(app.getByText('Portfolio balance')).toBeVisible()
  await button(app, 'Refuse access').click()
  await expect(title(app)).toBeHidden()
  expect(await answers(platform)).toEqual([{ key: 'first', action: 'deny', remember: false }])
})

test('a request outlasts the way from one portfolio to another, until the client closes it', async ({
  app,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await receivePush(app, { '2fa': JSON.stringify(fromBrowser) })
  await expectInSight(button(app, 'Refuse access'))
  await openLink(app, 'brimvale://dashboard/portfolio/14/')
  await expect(app.getByRole('heading', { name: 'Twenty-one' }).filter({ visible: true })).toBeVisible()
  await expectInSight(button(app, 'Refuse access'))
  // While the question still makes way for the new page, "back" is for that.
  await expect(async () => {
    // A press may be spent on the page change. The short limit of two seconds then ends the
    // attempt, and `toPass` presses again.
    await app.keyboard.press('Escape')
    await expect(title(app)).toBeHidden({ timeout: 2000 })
  }).toPass()
})

test('the mailed link finishes a required set-up, and the client is in', async ({ app, platform }) => {
  await logIn(app, 'erin')
  await choosePasscode(app)
  await expect(app.getByText('Two-factor authentication setup required')).toBeVisible()
  // The platform's set-up token is made from the client's number: for a client 7 it would be
  // 'setup-7'. The token 'old' doesn't fit and counts as expired.
  const { client } = await platform.control<{ client: { id: number } }>('clients/erin@example.com')
  const link = (token: string) => `brimvale://two-factor-auth-setup/?token=${token}`
  await openLink(app, link('old'))
  await expect(app.getByText('This link has expired')).toBeVisible()
  await openLink(app, link(`setup-${client.id}`))
  await expect(app.getByText('Choose a recovery method')).toBeVisible()
})

test('a set-up link does nothing before the passcode', async ({ app, platform }) => {
  await signIn(app)
  await app.reload()
  await expect(app.getByText('Hello, Anna!')).toBeVisible()
  const { client } = await platform.control<{ client: { id: number } }>('clients/anna@example.com')
  await openLink(app, `brimvale://two-factor-auth-setup/?token=setup-${client.id}`)
  // A function and not a value, so that `poll` can ask for the log afresh each time.
  const setups = () => platform.requests({ method: 'POST', path: '/oauth/2fa/setup/' })
  await typePasscode(app, '1111')
  await expect(app.getByText('Incorrect passcode')).toBeVisible()
  expect(await setups()).toHaveLength(0)
  // Waits until the wrong digits are cleared. Otherwise the right ones could be added to them.
  await expect(app.getByLabel('0 of 4 digits entered')).toBeVisible()
  await typePasscode(app)
  // The link was kept through the wrong passcode and is used once the right one is in.
  await expect.poll(setups).toHaveLength(1)
})

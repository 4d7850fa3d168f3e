/*
 * Takes a client from the login form through the passcode to the dashboard, and checks what
 * happens when an answer is wrong, late, failing or meant for somebody else. The tests act on the
 * page and then compare it with the requests that `platform` has recorded. Rules given to
 * `platform.control` change the answers, so they are set before the step that sends the request.
 * What has to arrive later is polled, while a plain `expect` on requests judges them at that
 * moment.
 */
import { choosePasscode, comeBack, leave, logIn, logOut, passcode, signIn, typePasscode } from './client'
import { button } from './find'
import { expect, test } from './journey'
import { expectInSight } from './sight'
import { fillIn, openSignUp } from './signUp'
import { openTab } from './tabs'

test('a wrong password, then the right one, a passcode entered twice, and the tabs', async ({
  app,
  platform,
}) => {
  await logIn(app, 'anna', 'wrong')
  await expect(app.getByText("User with this pair of email and password wasn't found")).toHaveCount(1)
  // One refused token request and no request for the client: a failed login must not start any
  // loading.
  expect(await platform.requests({ path: '/oauth/token/' })).toHaveLength(1)
  expect(await platform.requests({ path: '/client/' })).toHaveLength(0)

  await logIn(app, 'anna')
  await expect(app.getByText('Create passcode to access the app')).toBeVisible()
  await typePasscode(app, passcode)
  // The second entry has to differ from the first. The mismatch throws both away, which is why the
  // passcode is typed twice again below.
  await typePasscode(app, '1358')
  await expect(app.getByText('Passcodes did not match')).toBeVisible()
  await expect(app.getByText('Create passcode to access the app')).toBeVisible()
  await typePasscode(app, passcode)
  await typePasscode(app, passcode)
  for (const tab of ['etf-range', 'dashboard', 'menu']) await expect(app.getByTestId(tab)).toBeVisible()
  await expect(app).toHaveTitle('Brimvale')
})

/** Whether the page around it is higher than its place. Runs in the page. */
const scrolls = (element: Element) => {
  let page: Element | null = element
  // Starts with the element itself and climbs to the nearest one whose vertical overflow is
  // `auto`.
  while (page && getComputedStyle(page).overflowY !== 'auto') page = page.parentElement
  // Without such an ancestor this gives null, not false, so `toBe(false)` also proves that a
  // scrolling container was found.
  return page && page.scrollHeight > page.clientHeight
}

test('in a browser’s low window the passcode page begins with its title, and scrolls to the way out', async ({
  app,
}) => {
  await logIn(app, 'anna')
  const title = app.getByText('Create passcode to access the app')
  await expectInSight(title)
  expect(await app.getByTestId('digit-key-5').evaluate(scrolls)).toBe(false)
  await app.setViewportSize({ width: 853, height: 420 })
  await expectInSight(title)
  // The wheel acts on whatever lies under the pointer, so the pointer must be over the page's
  // content first.
  await app.getByTestId('digit-key-5').hover()
  await app.mouse.wheel(0, 400)
  await expectInSight(button(app, 'Log out'))
  // Else a press on the last keys would seem to do nothing.
  await expectInSight(app.getByLabel('0 of 4 digits entered'))
})

test('an empty form says what is missing, and sends nothing', async ({ app, platform }) => {
  await app.getByTestId('welcome-login-button').click()
  await app.getByTestId('login-button').click()
  await expect(app.getByText('Email can’t be empty')).toBeVisible()
  await expect(app.getByText('Password can’t be empty')).toBeVisible()
  // Typed key by key, as a client would. The space is dropped and the capital lowered, so " A"
  // ends as "a", and only the complaint about this field goes away.
  await app.getByLabel('Your email').pressSequentially(' A')
  await expect(app.getByText('Email can’t be empty')).toBeHidden()
  await expect(app.getByText('Password can’t be empty')).toBeVisible()
  await expect(app.getByLabel('Your email')).toHaveValue('a')
  // Counted last, so it covers the press on the empty form as well as the typing after it.
  expect(await platform.requests({ path: '/oauth/token/' })).toHaveLength(0)
})

test('the box for updates is sent once the client is signed in, and holds up nobody', async ({
  app,
  platform,
}) => {
  // The answer is held for a minute. If the app waited for it before going on, the request for the
  // client below would not come in time.
  await platform.control('rules', { method: 'PATCH', path: '/notifications/PROMO/', delay: 60_000 })
  await app.getByTestId('welcome-login-button').click()
  await app.getByRole('checkbox', { name: 'Receive Brimvale updates' }).click()
  await logIn(app, 'anna')
  await expect
    .poll(async () => (await platform.requests({ method: 'PATCH' })).map(({ path, body }) => [path, body]))
    .toEqual([['/notifications/PROMO/', { enabled: true }]])
  await expect.poll(() => platform.requests({ method: 'GET', path: '/client/' })).toHaveLength(1)
})

test('who has just signed up reaches the dashboard', async ({ app }) => {
  await signIn(app, 'nina')
})

test('while the portfolios can’t be loaded, nothing is offered that the client has, and later they come by themselves', async ({
  app,
  platform,
}) => {
  await platform.control('rules', { method: 'GET', path: '/portfolios/', times: 99, status: 500, body: {} })
  await signIn(app)
  await expect(app.getByRole('button', { name: 'Try again' })).toBeVisible()
  // A failed load must not be taken for an empty one: this client has portfolios, so the offer
  // would be wrong.
  await expect(app.getByText('Open an ISA')).toHaveCount(0)
  // Nobody presses "Try again" after this, so the portfolio can only appear if the app asks again
  // by itself.
  await platform.control('rules', undefined, 'DELETE')
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
})

test('a client who is signed in, but can load nothing, is not stuck', async ({ app, platform }) => {
  // Only GET requests are hit; those with other methods are still answered.
  await platform.control('rules', { method: 'GET', path: '**', times: 9999, status: 0 })
  await signIn(app)
  await app.getByTestId('menu').click()
  await expect(app.getByText('App version')).toBeVisible()
})

test('a first load that hangs can be left', async ({ page, appUrl, platform }) => {
  // Installed before the page is opened, so that timers started during loading already run on this
  // clock.
  await page.clock.install()
  await page.goto(appUrl)
  await platform.control('rules', { method: 'GET', path: '**', times: 9999, delay: 60_000 })
  await logIn(page, 'anna')
  await expect(page.getByText('Create passcode to access the app')).toBeVisible()
  await typePasscode(page)
  await typePasscode(page)
  await expect(page.getByLabel('Loading')).toBeVisible()
  await expect(page.getByRole('button')).toHaveCount(0)
  // Until now there was no button at all. Ten seconds on the page's clock bring the way out, while
  // the loads are still unanswered.
  await page.clock.runFor(10_000)
  await logOut(page)
  await expect(page.getByTestId('welcome-login-button')).toBeVisible()
})

test('a client whom the platform no longer knows is asked to log in again', async ({ app, platform }) => {
  await signIn(app)
  // The app learns of this only when it next turns to the platform, hence the leaving and coming
  // back.
  await platform.control('expire', { refresh: true })
  await leave(app)
  await comeBack(app)
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
  await signIn(app, 'ben')
})

test('a sign-up that is answered after another client has signed in leaves them alone', async ({
  app,
  platform,
}) => {
  // The promise's executor runs at once, so `answer` is already the real `resolve` when it is
  // called below.
  let answer = () => {}
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve
  })
  await app.route('**/client/', async (route) => {
    if (route.request().method() !== 'POST') return route.fallback()
    // The request is carried out first and only its answer is held back: the account exists while
    // the page still waits.
    const response = await route.fetch()
    await isAnswered
    await route.fulfill({ response })
  })
  await openSignUp(app)
  await fillIn(app, 'zoe')
  await button(app, 'Save and Continue').click()
  await expect.poll(() => platform.requests({ method: 'POST', path: '/client/' })).toHaveLength(1)

  for (const title of ['Create an account', 'Need help deciding?', 'What is Brimvale?']) {
    // After each press the app puts back the history entry that the next one takes.
    await app.waitForFunction(() => history.state?.isBackEntry)
    await app.goBack()
    await expect(app.getByText(title)).toBeVisible()
  }
  await logIn(app, 'anna')
  await expect(app.getByText('Create passcode to access the app')).toBeVisible()
  answer()
  // Waits until the app has dealt with the late answer. Without this the checks below could pass
  // before it had any effect.
  await expect.poll(() => platform.requests({ path: '/oauth/revoke-token/' })).toHaveLength(1)

  await choosePasscode(app)
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
  const countLoads = async () => (await platform.requests({ method: 'GET', path: '/portfolios/' })).length
  // Taken before the reload, so that a higher count proves a fresh load, whose sender is then
  // checked below.
  const before = await countLoads()
  await app.reload()
  await typePasscode(app)
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
  await expect.poll(countLoads).toBeGreaterThan(before)
  // `email` tells on whose behalf a request was made. The sign-up itself had zoe's address only in
  // its body, so it does not count here.
  expect((await platform.requests({})).filter(({ email }) => email === 'zoe@example.com')).toEqual([])
})

test('a two-factor set-up on the web site lets the client in when they come back', async ({
  app,
  platform,
}) => {
  await logIn(app, 'erin')
  await choosePasscode(app)
  await expect(app.getByText('Two-factor authentication setup required')).toBeVisible()
  // A list of texts must match in number too, so this is the only button on the page.
  await expect(app.getByRole('button')).toHaveText(['Set up on web'])
  const tab = await openTab(app, () => app.getByText('Set up on web').click())
  expect(tab.url()).toContain(platform.url)
  // The app is in the background while the set-up is finished in the other tab, and finds out on
  // its return.
  await leave(app)
  await tab.getByRole('button', { name: 'Finish two-factor set-up' }).click()
  await comeBack(app)
  // The set-up has left the client with a single second factor.
  await expect(app.getByText('Save your recovery phrase')).toBeVisible()
})

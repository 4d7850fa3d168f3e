/*
 * Plays a client who signs in, leaves the app and returns, and checks what then stands between
 * them and their data: the passcode, the finger, the password or nothing. The steps act on a
 * simulated `phone` and `platform`, whose state a test sets before the step that is to meet it.
 * The order of leaving, letting time pass and returning decides the outcome, since a short absence
 * keeps the page open while a long one brings up the lock or ends the sign-in. Several tests also
 * hold back a prompt or an answer, to fix which of two events the app hears of first.
 */
import { countDrawings } from './harness/app'
import { outside } from './harness/outside'
import { findAll, untilStill } from './harness/screen'
import {
  answer,
  back,
  choosePasscode,
  comeBack,
  comeBackLate,
  enterPassword,
  findNative,
  holdAnswer,
  launch,
  leave,
  letTimePass,
  phone,
  platform,
  press,
  restart,
  see,
  seeNo,
  signIn,
  signInWithFinger,
  stayAway,
  testOn,
  type,
  typePasscode,
  typePasscodeWithThumbs,
  until,
  untilDrawn,
} from './steps'

test("a link starts the app; going back neither passes the lock nor loses the link's target", async () => {
  await signIn()
  await restart('brimvale://dashboard/portfolio/12/')
  await see('Hello, Anna!')
  await untilDrawn('Options')
  // Pressed while the portfolio is drawn under the lock. The passcode must still be asked for
  // next, and 'Options' must still show after it.
  await back()
  await typePasscode()
  await see('Options')

  await back()
  await seeNo('Options')
  await see('portfolio-12')
  expect(phone.hasExited).toBe(false)
  await back()
  // The link's page lay on the dashboard, so the back before this one only uncovered the
  // dashboard. This one has nothing left to close, and may end the app on Android alone.
  expect(phone.hasExited).toBe(phone.system === 'android')
})

test('the app is covered also when it is left before more than the keypad is drawn', async () => {
  await signIn()
  await leave()
  let left: Promise<void> | undefined
  const onDrawn = () => {
    // `onDrawn` can run for many drawings; `??=` starts `leave` at the first one that has a key,
    // and keeps that one promise to await below.
    if (findAll('digit-key-1').length) left ??= leave()
  }
  await launch({ onDrawn })
  await untilDrawn('dashboard')
  await left
  const { StoreService }: typeof import('@/services') = require('@/services')
  // Returning before the app has noted that it was left would test nothing. The optional call
  // covers the time in which there is no store yet.
  await until('the cover', () => StoreService.getStore()?.getState().app.isBackground)
  comeBack()
  await typePasscode()
  await see('dashboard')
})

test.each([
  ['returns to', comeBack],
  ['starts', launch],
])('who %s an app that was left without a passcode needs the password', async (_, open) => {
  await launch()
  await enterPassword('anna')
  await leave()
  letTimePass()
  await open()
  await see('welcome-login-button')
  // The list must match as a whole, so one secret besides the device's id, such as a session kept
  // from the password above, would fail here.
  expect([...phone.secrets.keys()]).toEqual([expect.stringContaining('installation_device_id')])
})

test('a client who was only away for a moment chooses the passcode, or logs out instead', async () => {
  await launch()
  await enterPassword('anna')
  await restart()
  await see('Create passcode to access the app')
  await press('Log out')
  await answer('Are you sure you would like to log out?', 'Log out')
  await enterPassword('anna')
  // The client may take as long as they like, as long as the app stays open in front of them.
  letTimePass()
  // One digit of a new passcode is typed before a short absence, and 'Delete' takes it off again,
  // so that `choosePasscode` begins with an empty row.
  await press('digit-key-1')
  await leave()
  comeBack()
  await press('Delete')
  await choosePasscode()
  await see('dashboard')
})

testOn('ios', 'the lock takes away a web page until the passcode is entered', async () => {
  await signIn()
  await press('menu', 'Reports', /^Statement 20\d\d$/)
  await until('the statement', () => phone.page)
  await leave()
  comeBack()
  // After a short absence the app shows without a passcode, and the web page must have stayed open
  // over it.
  await see('Create report')
  expect(phone.page).not.toBeNull()

  await stayAway()
  await until('the page to close', () => !phone.page)
  await typePasscode()
  await until('the page to come back', () => phone.page)

  await stayAway()
  await press('Log out')
  await answer('Are you sure you would like to log out?', 'Log out')
  await see('welcome-login-button')
  // Logging out from the lock must also drop the page that was waiting to come back, or the next
  // person would be shown it.
  expect(phone.page).toBeNull()
})

testOn('ios', 'so it does with one that was pressed for twice, and holds back a late one', async () => {
  const [terms, late] = ['https://www.brimvale.example/terms/', 'https://www.brimvale.example/late/']
  await signIn()
  const { browser }: typeof import('@/device') = require('@/device')
  browser.open(terms)
  browser.open(terms)
  await stayAway()
  await until('the page to close', () => !phone.page)
  await typePasscode()
  const page = await until('the page to come back', () => phone.page)
  // Closed by the client this time, so the next unlocking has no page to bring back: the list at
  // the end grows by `late` alone.
  page.close('cancel')

  await stayAway()
  await see('digit-key-1')
  browser.open(late)
  // Two entries stand for one opening and one return after the passcode. The second press added
  // none, and the late page is still held back.
  expect(phone.opened).toEqual([terms, terms])
  await typePasscode()
  await until('the late page', () => phone.page)
  expect(phone.opened).toEqual([terms, terms, late])
})

test("the client's finger opens the lock, but neither another one nor the phone's own code", async () => {
  await signInWithFinger()
  // Set before `stayAway`, because the lock asks for a finger by itself as soon as the client is
  // back.
  phone.isBorrowed = true
  await stayAway()
  await answer('Too many attempts!', 'OK')
  phone.isBorrowed = false
  await press('Unlock with your fingerprint')
  await see('dashboard')
})

// `moment` tells whether the first prompt's result arrives before or after the client returns. The
// third case is the strict one: a success that belongs to the time before the absence must not
// open the lock.
for (const [system, moment, what, result] of [
  ['android', 'before', 'a closed prompt', { success: false, error: 'user_cancel' }],
  ['android', 'after', 'a closed prompt', { success: false, error: 'user_cancel' }],
  ['android', 'after', 'a finger from before', { success: true }],
  ['ios', 'before', 'a closed prompt', { success: false, error: 'system_cancel' }],
  ['ios', 'after', 'a closed prompt', { success: false, error: 'system_cancel' }],
] as const)
  testOn(
    system,
    `a phone that goes dark while it asks for the finger asks anew, and has new figures: told ${moment} the return of ${what}`,
    async () => {
      await signInWithFinger()
      phone.isLeftToAsk = true
      await stayAway()
      // Kept in a variable, because `phone.prompt` will later give the second prompt while the
      // test still has to end this one.
      const first = await until('the prompt', () => phone.prompt)
      // The balance changes while the lock is up, so 4,321.09 can only appear at the end if the
      // app loads its data again.
      await platform.control(
        'clients/anna@example.com',
        { portfolios: { 12: { current_balance: '4321.09' } } },
        'PATCH',
      )

      await leave()
      letTimePass()
      if (moment === 'before') first.end(result)
      comeBack()
      if (moment === 'after') {
        // Later than the app asks by itself.
        await outside.sleep(500)
        first.end(result)
      }
      const second = await until('another prompt', () => phone.prompt)
      // The keypad is still there after the first prompt has ended, so its result, even a success,
      // has opened nothing.
      await see('digit-key-1')
      second.end({ success: true })
      await see(/4,321\.09/)
    },
  )

/**
 * Stands for one loading of the client's data, which the tests count by the requests for the list
 * of portfolios.
 */
const loads = { method: 'GET', path: '/portfolios/' }

test('who unlocks an app that lay open in front of them finds new figures', async () => {
  await signIn()
  const portfolios = { 12: { current_balance: '4321.09' } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  // The app is not left here, so no return can bring up the lock; it has to be there after the
  // press that follows.
  letTimePass()
  await press('menu')
  await typePasscode()
  await see('portfolio-12')
  await see(/4,321\.09/)
})

test('who unlocks the app before it knows whether it is still signed in has all data loaded once', async () => {
  await signIn()
  await leave()
  letTimePass()
  const { length } = await platform.requests(loads)
  // Holds the answer about the sign-in during the launch, so that the passcode is typed before the
  // app knows it.
  const release = await holdAnswer('GET /oauth/ping/', launch)
  await typePasscode()
  await see('dashboard')
  release()
  await until('new data', async () => (await platform.requests(loads)).length > length)
  // The wait above ends with the first new request. With 2 before, it ends at 3, and a needless
  // fourth would show only once the drawing has stopped.
  await untilStill('the last answer', countDrawings)
  expect(await platform.requests(loads)).toHaveLength(length + 1)
})

test('thumbs that overlap lose no digit of the passcode', async () => {
  await signIn()
  await stayAway()
  await typePasscodeWithThumbs()
  await see('dashboard')
})

testOn(
  'android',
  'who closes a prompt that sends the app to the background is left to type the passcode',
  async () => {
    await signInWithFinger()
    phone.isLeftToAsk = true
    await stayAway()
    const prompt = await until('the prompt', () => phone.prompt)
    await leave()
    prompt.end({ success: false, error: 'user_cancel' })
    comeBack()
    await typePasscode()
    await see('dashboard')
    // No time passes during this absence, unlike in the cases above that ask anew. The client has
    // closed the prompt on purpose, so a second one would only be in the way of the keypad.
    expect(phone.prompt).toBeNull()
  },
)

/** A secret stays in its field while the client fetches something from another app, but not for whoever comes later. */
const expectForgotten = async (field: string, secret: string) => {
  // Looks the field up anew at each call, and also when it is hidden, since the lock may lie over
  // it by then.
  const getText = async () => (await findNative('TextInput', field, { orHidden: true })).props.value
  await type(field, secret)
  await leave()
  comeBack()
  expect(await getText()).toBe(secret)
  await comeBackLate()
  // Gives the comparison and not the text itself: an empty text is falsy, and `until` would go on
  // waiting for it.
  await until(`"${field}" to be empty`, async () => (await getText()) === '')
}

test('what was typed to sign in is gone when somebody finds the phone later', async () => {
  await launch()
  await press('welcome-login-button')
  await expectForgotten('Password', 'Password123')
  await type('Your email', 'tara@example.com')
  // Typed once more, because the check above has left the field empty.
  await type('Password', 'Password123')
  await press('login-button', 'Didn’t receive the notification?', 'Send confirmation code')
  await expectForgotten('Confirmation code', '12345')
  await press('Didn’t receive a code?')
  await expectForgotten('Recovery phrase', 'quiet river stone')
})

test('so is what lies under the lock, and a passcode typed in part', async () => {
  await signIn()
  await press('Profile', 'Settings', 'Login Settings', 'Change password')
  await expectForgotten('Old password', 'Password123')
  await press('digit-key-1', 'digit-key-3', 'digit-key-5')
  await see('3 of 4 digits entered')
  await comeBackLate()
  // Digits kept from before would be counted with those of `typePasscode`, and spoil a right
  // passcode.
  await see('0 of 4 digits entered')
  await typePasscode()
  await see('Old password')
})

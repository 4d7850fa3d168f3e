import { emit, setAppState } from './fakes/native'
import { phone } from './fakes/phone'
import { toPickedDay } from './fakes/system'
import type { Intent } from './fakes/window'
import { toTap } from './fakes/window'
import { countDrawings, drawAtOnce, launch } from './harness/app'
import { outside } from './harness/outside'
import { platform } from './harness/platform'
import type { Name } from './harness/screen'
import { findAll, findNative, findReachable, report, until, untilStill } from './harness/screen'
import { findResponder, swipeBack, touch, touchBeside } from './harness/touch'

// What a client does with the phone. Each step waits for what it needs.

export { phone } from './fakes/phone'
export { launch } from './harness/app'
export { takeFaults } from './harness/faults'
export { platform } from './harness/platform'
export { findNative, report, until, untilDrawn } from './harness/screen'

/** A journey that only one of the two phones can take. */
export const testOn = (system: typeof phone.system, title: string, body: () => Promise<void>) =>
  (phone.system === system ? test : test.skip)(title, body)

const passcode = '1357'
/** Longer than a press, in milliseconds. */
const holdTime = 700
/** Between two hurried presses, in milliseconds. */
const haste = 150
/** Longer than the app stays open without a touch, in milliseconds. */
const awayTime = 3 * 60_000

export const see = async (name: Name) => (await until(`"${name}"`, () => findReachable(name)[0])).view

export const seeNo = (name: Name) => until(`"${name}" to go`, () => !findAll(name).length)

/** Whether what shows has opened by itself, and can't have been read yet. */
const isUnread = () => {
  const { scenes }: typeof import('@/device') = require('@/device')
  return scenes.veil.get()?.isWhole
}

/** What has opened by itself stands there for as long as it takes to read it. */
export const seeForLong = async (name: Name) => {
  await see(name)
  await until(`"${name}" to be read`, () => !isUnread())
}

const putFingerOn = async (name: Name) =>
  touch(
    await until(`"${name}" to take a press`, () =>
      isUnread() ? undefined : findReachable(name).find(findResponder),
    ),
  )

/** Presses one after the other. */
export const press = async (...names: Name[]) => {
  for (const name of names) (await putFingerOn(name))()
}

/** Scrolls, with a finger that comes down on a button and stays there for a moment. */
export const scrollFrom = async (name: Name) => {
  const end = await putFingerOn(name)
  await outside.sleep(haste)
  end('scroll')
}

/** From a portfolio's page, which has buttons of the same names as its sheet "Options". */
export const pressInOptions = async (...names: Name[]) => {
  await press('Options')
  await see('sheet-grip')
  await press(...names)
}

/** Presses what has just come up under the finger. */
export const pressUnread = async (name: Name) =>
  touch(await until(`"${name}"`, () => findReachable(name).find(findResponder)))()

export const longPress = async (name: Name) => {
  const lift = await putFingerOn(name)
  await outside.sleep(holdTime)
  lift()
}

/** Replaces the text of a field. */
export const type = async (name: Name, text: string) => {
  report(await findNative('TextInput', name), 'onFocus')
  const field = await findNative('TextInput', name)
  report(field, 'onChange', { text })
  field.props.onChangeText?.(text)
}

/** Drags a slider to a value and lets go. Screen readers know only the view around it. */
export const slide = async (value: number, name?: Name) => {
  for (const event of ['onRNCSliderSlidingStart', 'onRNCSliderValueChange', 'onRNCSliderSlidingComplete'])
    report(await findNative('RNCSlider', name, { orHidden: true }), event, { value, fromUser: true })
}

/** Chooses a day, given as `yyyy-MM-dd`, in the phone's calendar. */
export const pickDay = async (day: string) => {
  const date = new Date(`${day}T12:00`)
  if (phone.system === 'ios')
    return report(await findNative('RNDateTimePicker'), 'onChange', toPickedDay(date))
  const choose = await until('the calendar', () => phone.calendars.pop())
  choose(date)
}

/** Presses a button of the phone's own question. */
export const answer = async (title: string, button: string) => {
  const alert = await until(`the question "${title}"`, () => phone.alerts.find((one) => one.title === title))
  phone.alerts.splice(phone.alerts.indexOf(alert), 1)
  alert.press(button)
}

/** Presses again on the same spot, before the client has seen where the first press leads. */
export const pressTwice = async (name: Name) => {
  const place = await until(`"${name}" to take a press`, () => findReachable(name).find(findResponder))
  const time = Date.now() + haste
  touch(place)()
  await outside.sleep(haste)
  // The screen that comes may have one of that name too.
  const [next = place] = findReachable(name).filter(findResponder)
  touch(next, { onLastSpotAt: time })()
}

/** Taps on without a pause, each time further along the row, on the first of these that lies there by then. */
export const tapAlong = async (names: Name[], goesOn: () => boolean) => {
  const start = Date.now()
  for (let taps = 1; goesOn(); taps += 1) {
    await outside.sleep(haste)
    const [place] = names.flatMap(findReachable)
    if (place) touch(place, { onLastSpotAt: start + taps * haste, x: taps * 35 })()
  }
}

const waysBack: Name[] = ['Go back', /^Close/, 'Cancel']

const goBack = () => {
  if (phone.system === 'android') return emit('hardwareBackPress')
  if (swipeBack()) return
  const [place] = waysBack.flatMap(findReachable).filter(findResponder)
  if (place) touch(place)()
}

/** Android's back button, or an iPhone's swipe. What can't be swiped away has a button of its own. */
export const back = async () => {
  await untilStill('the screen to stand still', countDrawings)
  // An earlier press is no hurried one by now.
  await outside.sleep(2 * haste)
  goBack()
}

/** Android's button is pressed twice. An iPhone takes no second swipe before the first one has ended. */
export const backTwice = async () => {
  await back()
  await outside.sleep(haste)
  if (phone.system === 'android') goBack()
}

/** The client leaves for another app; the app saves what it has. */
export const leave = async () => {
  setAppState('background')
  await untilStill('the last write', () => phone.writes)
}

/** If the lock is due, it is there before a timer of the app can run out. */
export const comeBack = () => drawAtOnce(() => setAppState('active'))

/** The client looks at the web page that the app has opened, and comes back. */
export const lookAtPage = async () => {
  await until('the page', () => phone.page ?? phone.state === 'background')
  if (phone.page) phone.page.close('cancel')
  else comeBack()
}

/** The phone's clock goes on by more than the app stays open without a touch. */
export const letTimePass = () => {
  const { now } = Date
  Date.now = () => now() + awayTime
}

/** Somebody opens the app again after more time than it stays open without a touch. */
export const comeBackLate = async () => {
  await leave()
  letTimePass()
  comeBack()
}

/** The client is away for so long that the app locks. */
export const stayAway = async () => {
  await comeBackLate()
  await see('digit-key-1')
}

/** Takes a step, and keeps the answer to its request on the way. Returns how to let that arrive. */
export const holdAnswer = async (call: string, step: () => unknown) => {
  let release: (() => void) | undefined
  phone.heldAnswers.set(call, (letGo) => {
    release = letGo
  })
  await step()
  return (await until(call, () => release))!
}

/** A link reaches the running app. */
export const openLink = (url: string) => emit('url', { url })

/** A push reaches the running app, which also decides how it shows. */
export const receivePush = (push: Intent['push']) => {
  const { notification } = toTap(push)
  emit('onDidReceiveNotification', notification)
  emit('onHandleNotification', { id: notification.request.identifier, notification })
}

/** The client taps a push of the running app. */
export const tapPush = (push: Intent['push']) => emit('onDidReceiveNotificationResponse', toTap(push))

/** The client leaves, the system ends the app, and the client or a link starts it again. */
export const restart = async (link?: string) => {
  await leave()
  await launch({ link })
}

export const typePasscode = () => press(...[...passcode].map((digit) => `digit-key-${digit}`))

/** Each thumb comes down before the other one has left. */
export const typePasscodeWithThumbs = async () => {
  const [first, ...others] = await Promise.all(
    [...passcode].map((digit) => until(digit, () => findReachable(`digit-key-${digit}`)[0])),
  )
  const lift = touch(first!)
  for (const key of others) touchBeside(first!, key)
  lift()
}

export const choosePasscode = async () => {
  await see('Create passcode to access the app')
  await typePasscode()
  await seeNo('Create passcode to access the app')
  await typePasscode()
}

/** From the welcome screen to where a new passcode is asked for. */
export const enterPassword = async (name: string) => {
  await press('welcome-login-button')
  await type('Your email', `${name}@example.com`)
  await type('Password', 'Password123')
  await press('login-button')
  await see('Create passcode to access the app')
}

/** From the welcome screen to the dashboard, with a new passcode. */
export const logIn = async (name: string) => {
  await enterPassword(name)
  await choosePasscode()
  await see('dashboard')
}

/** From the first start to the dashboard, with a new passcode. No tour comes in the way. */
export const signIn = async (name = 'anna') => {
  const hints = { dashboard: true, edit_weights: true }
  if (name === 'nina') await platform.control('clients/nina@example.com', { hints }, 'PATCH')
  await launch()
  await logIn(name)
}

/** Records the app's events until it ends. The returned function gives the details of each event of a name. */
export const watchEvents = () => {
  const { AnalyticService }: typeof import('@/services') = require('@/services')
  const { mock } = jest.spyOn(AnalyticService, 'trackEvent')
  return (name: string) => mock.calls.filter(([event]) => event === name).map(([, details]) => details)
}

/** As `signIn`. From now on the client's finger opens the lock, too. */
export const signInWithFinger = async () => {
  phone.hasFingerprint = true
  await launch()
  await enterPassword('anna')
  await choosePasscode()
  await press('Enable')
  await see('dashboard')
}

/** Reads the tips of the tour, which covers the dashboard of whoever has just signed up. */
export const passTour = async () => {
  for (const row of ['add-GIA-portfolio', 'add-GIA-cash', 'open-ISA-declaration', 'open-SIPP-declaration']) {
    await see(`hint-${row}`)
    await press('Continue')
  }
}

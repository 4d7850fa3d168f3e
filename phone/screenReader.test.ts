/*
 * Drives the app like a client and checks what its screen reader would say, focus on or stop at.
 * Spoken texts collect in `phone.announcements` and moves of the focus in `phone.focused`, while
 * the stops are read from the current drawing. Texts have to be heard in the order in which they
 * come, because `hear` empties the list each time. Each test begins with a launch of its own, and
 * the helpers branch on `phone.system` where Android and an iPhone differ.
 */
import { getDrawing } from './harness/app'
import type { Drawn, Place } from './harness/drawing'
import { flattenStyle, listViews } from './harness/drawing'
import { explore, listStops } from './harness/reader'
import {
  back,
  choosePasscode,
  holdAnswer,
  launch,
  phone,
  press,
  pressInOptions,
  report,
  see,
  seeNo,
  signIn,
  stayAway,
  type,
  typePasscode,
  until,
} from './steps'

/** An iPhone knows no live regions, and on Android one would say the text a second time. */
const hear = async (text: string) => {
  await until(`"${text}" to be said`, () => phone.announcements.includes(text))
  // Counts over all that was said since the last `hear`: a text that came twice fails, while other
  // texts in between are let through.
  expect(phone.announcements.filter((one) => one === text)).toHaveLength(1)
  expect(listViews(getDrawing()).filter(({ view }) => view.props.accessibilityLiveRegion)).toEqual([])
  // Emptied in place, so that an older text can't satisfy the next `hear`. Whatever else was said
  // by now is dropped with it.
  phone.announcements.length = 0
}

test('a screen reader says once what is wrong with a field, what a toast says, and what the passcode is for', async () => {
  await launch()
  await press('welcome-login-button', 'login-button')
  await hear('Email can’t be empty')
  await type('Your email', 'anna@example.com')
  await type('Password', 'Wrong123')
  await press('login-button')
  await hear("User with this pair of email and password wasn't found")
  await type('Password', 'Password123')
  await press('login-button')
  await hear('Create passcode to access the app')
  await typePasscode()
  await hear('Confirm passcode')
  // The first entry was 1357, so 2468 doesn't confirm it, and the app asks for a new passcode from
  // the start.
  for (const digit of '2468') await press(`digit-key-${digit}`)
  await hear('Passcodes did not match')
  await see('Create passcode to access the app')
  await choosePasscode()
  await see('dashboard')
  // Puts the clock on by three minutes and waits for the keys of the lock. The passcode is 1357 by
  // now, so 2468 is refused.
  await stayAway()
  for (const digit of '2468') await press(`digit-key-${digit}`)
  await hear('Incorrect passcode')
})

test('a screen reader says once that a promo code is refused, and once what another one has brought', async () => {
  await signIn()
  await press('Profile', 'Personal info', 'Enter a promo code')
  await type('Promo code', 'NOPE')
  await press('Activate code')
  await hear('This promo code is not valid')
  await type('Promo code', 'FIFTY')
  await press('Activate code')
  await see('Congratulations!')
  const bonus = "You'll receive your bonus of £50 when opening any account and investing £100"
  // Waits for any text at all, not for this one. The comparison with the whole list then shows
  // that title and bonus come as one text, with nothing else beside it.
  await until('the bonus to be said', () => phone.announcements.length)
  expect(phone.announcements).toEqual([`Congratulations! ${bonus}`])
})

test('a screen reader is led into each sheet, and gets back what lies under it when that closes', async () => {
  const page = 'Buy and Sell events'
  // Only the latest focus counts, so a title that had it earlier on the way doesn't pass.
  const hearTitle = (title: string) => until(`the focus on "${title}"`, () => phone.focused.at(-1) === title)
  await signIn()
  await press('portfolio-12')
  await see(page)
  await pressInOptions('Cash balance breakdown')
  await hearTitle('Portfolio cash')
  await seeNo(page)
  await press('About: Pending')
  await hearTitle('Pending')
  // The second sheet hides the first as that one hides the page. Going back once uncovers only the
  // first sheet, and the page has to stay out of reach until the second time.
  await seeNo('Total cash')
  await back()
  await see('Total cash')
  await seeNo(page)
  await back()
  await see(page)
})

test('what had to wait is not called busy for ever', async () => {
  // Any opacity except 0 counts as faded, even 1, so a card at rest must have none in its style.
  const isFaded = () =>
    listViews(getDrawing(), () => false).some(
      ({ view }) => view.props.testID === 'bank-account-1' && flattenStyle(view.props.style).opacity,
    )
  await signIn()
  await press('portfolio-12')
  await pressInOptions('Add cash')
  // Keeps the answer to the check back, so that the waiting lasts until the test has seen it.
  // `letCheckCome` then lets it arrive.
  const letCheckCome = await holdAnswer('GET /open-banking/bank_account/check/', () =>
    press('bank-account-1'),
  )
  await until('the card to fade', isFaded)
  letCheckCome()
  await until('the card to look as before', () => !isFaded())
  await see('Amount')
})

test('a switch that had to wait is read by its name, and says what it does', async () => {
  await signIn('ben')
  await press('portfolio-32')
  await pressInOptions(/^AutoInvest available cash/)
  // Switching on takes a second button, switching off only the one press.
  await press('AutoInvest', 'Activate AutoInvest')
  await see('AutoInvest activated')
  await press('AutoInvest')
  await see('AutoInvest deactivated')
  expect((await see('AutoInvest')).props.accessibilityHint).toMatch(/^Available cash will be/)
})

const getLabel = (view?: Drawn) => view?.props.accessibilityLabel

/**
 * True for a place if it, or a view around it, is a `View` with exactly this label. What lies
 * inside a field therefore counts as part of it.
 */
const isIn =
  (label: string) =>
  ({ view, around }: Place) =>
    [...around, view].some(({ type, props }) => type === 'View' && props.accessibilityLabel === label)

/** A finger on its text finds the whole field, and swipes come by once. Gives what is read after the label. */
const expectOneStop = async (label: string) => {
  await see(label)
  if (phone.system === 'android') {
    const text = listViews(getDrawing(), () => false).filter(isIn(label))
    // Explores from each text input within the field. The finger must find the view with the
    // label, and a field with no text input, or with two, fails as well.
    const found = text.filter(({ view }) => view.type === 'TextInput').map(explore)
    expect(found.map(getLabel)).toEqual([label])
  }
  // Stops on anything inside the field are listed too, so a label and a text that are read apart
  // give two entries and fail.
  const stops = listStops().filter(isIn(label))
  expect(stops.map(({ view }) => getLabel(view))).toEqual([label])
  return stops[0]?.view.props.accessibilityHint
}

test('a screen reader finds a choice by a finger, and reads it once', async () => {
  await signIn()
  await press('portfolio-14')
  await pressInOptions('Set up a Savings Plan', 'Continue')
  await expectOneStop('Select frequency')
  await press('Select frequency', 'Weekly')
  // The choice becomes part of the label, so the field now has to be looked for under its longer
  // name.
  await expectOneStop('Select frequency, Weekly')
})

/** An iPhone's screen reader reaches no button inside another: the outer one has to offer it by name. */
const pressInside = async (outer: string, inner: string) => {
  if (phone.system === 'android') return press(inner)
  const { view } = listStops().findLast(isIn(outer))!
  // Looked up by the label, which is what a client hears, but reported by its name, which is what
  // the handler receives. If the outer view offers no such action, the next line throws and the
  // test fails.
  const action = view.props.accessibilityActions.find(({ label }: { label: string }) => label === inner)
  report(view, 'onAccessibilityAction', { actionName: action.name })
}

test('a screen reader reads a citizenship with what is wrong, and removes one', async () => {
  await signIn('milo')
  await press('Open a Self Invested Personal Pension', 'Continue')
  await see('What you need to remember')
  // Several pages in a row have a "Continue". Waiting for a text of the next page, or for one of
  // the last to go, keeps a press from landing on the page that is leaving.
  await press('Continue')
  await seeNo('What you need to remember')
  await see('Finish registration to start investing with Brimvale')
  await press('Continue')
  await see('Personal information')
  await press('Continue')
  await see('Residential address')
  await type('Years', '3')
  await press('Continue')
  await see('Provide tax information')
  await press('Continue')
  await see('Your citizenship country can`t be empty')
  // The error has to be the hint of the field itself, so that it is read at the same single stop
  // as the label.
  expect(await expectOneStop('Your citizenship')).toBe('Your citizenship country can`t be empty')
  await press('Your citizenship')
  await type('search-field', 'uk')
  await press('country-2635167')
  await seeNo('search-field')
  await expectOneStop('Your citizenship, United Kingdom')
  await press('+ Add another citizenship')
  await see('Your citizenship')
  // The new field is still empty and has the bare label, while the first is called "Your
  // citizenship, United Kingdom". `isIn` compares whole labels, so the action is taken from the
  // new one.
  await pressInside('Your citizenship', 'Remove citizenship')
  await see('+ Add another citizenship')
  await expectOneStop('Your citizenship, United Kingdom')
})

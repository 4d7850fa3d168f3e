import { getDrawing } from './harness/app'
import { flattenStyle, listViews } from './harness/drawing'
import {
  back,
  choosePasscode,
  holdAnswer,
  launch,
  phone,
  press,
  pressInOptions,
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
  expect(phone.announcements.filter((one) => one === text)).toHaveLength(1)
  expect(listViews(getDrawing()).filter(({ view }) => view.props.accessibilityLiveRegion)).toEqual([])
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
  for (const digit of '2468') await press(`digit-key-${digit}`)
  await hear('Passcodes did not match')
  await see('Create passcode to access the app')
  await choosePasscode()
  await see('dashboard')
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
  await until('the bonus to be said', () => phone.announcements.length)
  expect(phone.announcements).toEqual([`Congratulations! ${bonus}`])
})

test('a screen reader is led into each sheet, and gets back what lies under it when that closes', async () => {
  const page = 'Buy and Sell events'
  const hearTitle = (title: string) => until(`the focus on "${title}"`, () => phone.focused.at(-1) === title)
  await signIn()
  await press('portfolio-12')
  await see(page)
  await pressInOptions('Cash balance breakdown')
  await hearTitle('Portfolio cash')
  await seeNo(page)
  await press('About: Pending')
  await hearTitle('Pending')
  await seeNo('Total cash')
  await back()
  await see('Total cash')
  await seeNo(page)
  await back()
  await see(page)
})

test('what had to wait is not called busy for ever', async () => {
  const isFaded = () =>
    listViews(getDrawing(), () => false).some(
      ({ view }) => view.props.testID === 'bank-account-1' && flattenStyle(view.props.style).opacity,
    )
  await signIn()
  await press('portfolio-12')
  await pressInOptions('Add cash')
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
  await press('AutoInvest', 'Activate AutoInvest')
  await see('AutoInvest activated')
  await press('AutoInvest')
  await see('AutoInvest deactivated')
  expect((await see('AutoInvest')).props.accessibilityHint).toMatch(/^Available cash will be/)
})

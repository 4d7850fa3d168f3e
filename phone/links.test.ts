/*
 * Checks that a link or a tapped push leads to its target once, whether it starts the app or wakes
 * it, and not before the passcode is typed. The order of leaving, arriving and coming back makes
 * each case. For web pages over the app, `phone.page` is the one open now, or null, and
 * `phone.opened` lists those opened so far.
 */
import {
  back,
  comeBack,
  launch,
  leave,
  letTimePass,
  logIn,
  openLink,
  phone,
  platform,
  press,
  restart,
  see,
  signIn,
  stayAway,
  tapPush,
  testOn,
  typePasscode,
  until,
} from './steps'

const update = async () => {
  await leave()
  await launch({ byUpdate: true })
}

test.each([
  ['the phone has ended it', () => restart()],
  ['an update', update],
])('a link that has opened the app is not followed again after %s', async (_, startAnew) => {
  await launch({ link: 'brimvale://dashboard/transfer-isa/?portfolioId=4' })
  await logIn('anna')
  await startAnew()
  await typePasscode()
  await see('dashboard')
})

test('a push that is tapped once the phone has ended the app leads on, and not again the next time', async () => {
  await signIn()
  await leave()
  await launch({ push: { 'google.message_id': '1', url: 'brimvale://dashboard/portfolio/12/' } })
  await typePasscode()
  await see('Options')
  await restart()
  await typePasscode()
  await see('dashboard')
})

const page = 'brimvale://dashboard/portfolio/12/'

// An iPhone hands it over before the app is in front.
test.each([
  ['a link', 'starts', () => launch({ link: page, isBehind: true })],
  ['a push', 'starts', () => launch({ push: { 'google.message_id': '1', url: page }, isBehind: true })],
  ['a link', 'wakes', () => openLink(page)],
  ['a push', 'wakes', () => tapPush({ 'google.message_id': '1', url: page })],
])('%s that %s the app is followed once, and only after the lock', async (_, __, arrive) => {
  await signIn()
  await leave()
  // Only after some time away does the app come back locked. Further down it leaves and returns
  // without this, and no passcode is asked for.
  letTimePass()
  await arrive()
  comeBack()
  await see('digit-key-1')
  await typePasscode()
  await see('Options')
  // Coming back must not follow the link a second time: a single step back has to reach the
  // dashboard.
  await leave()
  comeBack()
  await back()
  await see('dashboard')
})

for (const [what, place, arrive] of [
  ['a link', 'over the app', () => openLink(page)],
  ['a push', 'over the app', () => tapPush({ 'google.message_id': '1', url: page })],
  ['a link', 'away for the lock', () => openLink(page)],
] as const)
  testOn('ios', `${what} opens its target in place of the web page that is ${place}`, async () => {
    await signIn()
    await press('menu', 'Reports', /^Statement 20\d\d$/)
    await until('the statement', () => phone.page)
    // Neither link has a target to show, so the web page must stay open.
    openLink('brimvale://elsewhere/')
    openLink('brimvale://dashboard/etfs/collections/unknown/')
    await leave()
    comeBack()
    expect(phone.page).not.toBeNull()

    if (place === 'over the app') {
      await leave()
      await arrive()
      comeBack()
      await see('Options')
      expect(phone.page).toBeNull()
      await stayAway()
    } else {
      // Here the lock comes first and the link arrives while it is up; in the other cases the
      // target is already open when the app locks.
      await stayAway()
      await arrive()
    }
    await typePasscode()
    await see('Options')
    expect(phone.page).toBeNull()
    // The statement was opened once, and must not open again after the lock.
    expect(phone.opened).toHaveLength(1)
  })

testOn(
  'ios',
  "the web site's other pages open over the app after the lock, each in place of the last",
  async () => {
    // The second path looks like a portfolio's in the app, yet it must open as a web page like the
    // others.
    const pages = ['/terms/', '/dashboard/portfolio/12/settings/', '/costs/'].map(
      (path) => platform.url + path,
    )
    await signIn()
    await leave()
    letTimePass()
    openLink(pages[0]!)
    comeBack()
    await see('digit-key-1')
    expect(phone.opened).toEqual([])
    await typePasscode()
    await until('the first page', () => phone.page)

    await leave()
    openLink(pages[1]!)
    comeBack()
    // The first page may still be open, so the page alone would end the wait too early; the count
    // tells that another has come.
    await until('the second page', () => phone.opened.length > 1 && phone.page)

    await restart(pages[2])
    await see('digit-key-1')
    expect(phone.page).toBeNull()
    await typePasscode()
    await until('the third page', () => phone.page)
    // Equal in order and number: none was skipped, and none opened again after the restart.
    expect(phone.opened).toEqual(pages)
  },
)

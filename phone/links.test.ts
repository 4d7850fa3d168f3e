import { launch, leave, logIn, restart, see, signIn, typePasscode } from './steps'

const update = async () => {
  await leave()
  await launch({ byUpdate: true })
}

test.each([
  ['Android has ended it', () => restart()],
  ['an update', update],
])('a link that has opened the app is not followed again after %s', async (_, startAnew) => {
  await launch({ link: 'brimvale://dashboard/transfer-isa/?portfolioId=4' })
  await logIn('anna')
  await startAnew()
  await typePasscode()
  await see('dashboard')
})

test('a push that is tapped once Android has ended the app leads on, and not again the next time', async () => {
  await signIn()
  await leave()
  await launch({ push: { 'google.message_id': '1', url: 'brimvale://dashboard/portfolio/12/' } })
  await typePasscode()
  await see('Options')
  await restart()
  await typePasscode()
  await see('dashboard')
})

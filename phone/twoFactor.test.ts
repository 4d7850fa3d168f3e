import {
  answer,
  back,
  choosePasscode,
  comeBack,
  comeBackLate,
  holdAnswer,
  leave,
  letTimePass,
  openLink,
  phone,
  platform,
  press,
  pressUnread,
  receivePush,
  see,
  seeForLong,
  seeNo,
  signIn,
  stayAway,
  tapPush,
  testOn,
  type,
  typePasscode,
  until,
} from './steps'

test('a client switches two-factor authentication on, with a phrase and with the phone', async () => {
  const link = 'brimvale://two-factor-auth-setup/?token=setup-2'
  await signIn('ben')
  await press('Profile', 'Settings', 'Login Settings', '2-factor authentication')
  await see('Check your inbox')
  await openLink(link)
  await press('Recovery phrase')
  await see('amber birch cedar delta ember frost')
  await press('Copy phrase')
  await see('Recovery phrase copied')
  expect(phone.clipboard).toBe('amber birch cedar delta ember frost')
  await platform.control('rules', { path: '/oauth/2fa/setup/recovery_codes/**', status: 500, body: {} })
  await press(/^I've written down/, 'Finish')
  await see('Something went wrong')
  await press('Finish')
  await see('You have activated 2-factor authentication')
  await back()
  await press('Continue')
  await see('On')

  await openLink(link)
  await press('Text message')
  await type('phone-field', '7700900457')
  await press('Send confirmation code')
  await type('code-field', '123456')
  await press('Continue')
  await see('+447700900457')
  expect(await platform.requests({ path: '/oauth/2fa/sms/auth/' })).toHaveLength(1)
})

const request = {
  token: 'first',
  action: 'LOGIN',
  device_type: 'browser',
  ip: '192.0.2.17',
  location: 'Leeds',
}

test('a login elsewhere isn’t allowed by the finger that it comes up under', async () => {
  await signIn()
  await platform.control('clients/anna@example.com', { login_request: request }, 'PATCH')
  await leave()
  comeBack()
  await pressUnread('Allow access')
  await pressUnread('Close')
  await press('Refuse access')
  await seeNo('Refuse access')
  const answers = await platform.requests({ method: 'POST', path: '/oauth/2fa/auth/' })
  expect(answers.map(({ body }) => body)).toMatchObject([{ key: 'first', action: 'deny' }])
})

test('nor by one that was meant for what lay there before something of the phone’s own covered the app', async () => {
  await signIn()
  await press('menu', 'Reports')
  const { Alert }: typeof import('@/device') = require('@/device')
  type Cover = [string, () => unknown, () => unknown]
  const page: Cover = ['a page', () => press(/^Statement 20\d\d$/), () => phone.page?.close('cancel')]
  const question: Cover = ['a question', () => Alert.alert('Try later'), () => answer('Try later', 'OK')]
  // Android leaves the app for a page.
  const covers = phone.system === 'ios' ? [page, question] : [question]
  for (const [token, cover, uncover] of covers) {
    await cover()
    await platform.control('clients/anna@example.com', { login_request: { ...request, token } }, 'PATCH')
    receivePush({ '2fa': JSON.stringify({ ...request, token }) })
    await seeForLong('Allow access')
    await uncover()
    await pressUnread('Allow access')
    await press('Refuse access')
    await seeNo('Refuse access')
  }
  const answers = await platform.requests({ method: 'POST', path: '/oauth/2fa/auth/' })
  expect(answers.map(({ body }) => body)).toMatchObject(covers.map(([key]) => ({ key, action: 'deny' })))
})

for (const [what, arrive] of [
  ['tapped its banner', (push: Record<string, string>) => tapPush(push)],
  [
    'come back to the app',
    async () => {
      await leave()
      comeBack()
    },
  ],
  [
    'unlocked the app',
    async () => {
      await stayAway()
      await typePasscode()
    },
  ],
] as const)
  testOn('ios', `a login elsewhere waits above the web page once the client has ${what}`, async () => {
    await signIn()
    await press('menu', 'Reports', /^Statement 20\d\d$/)
    const page = await until('the statement', () => phone.page)
    await platform.control('clients/anna@example.com', { login_request: request }, 'PATCH')
    const push = { 'google.message_id': '1', '2fa': JSON.stringify(request) }
    receivePush(push)
    await until('the banner', () => phone.banners.length)
    expect(phone.page).toBe(page)

    await arrive(push)
    await until('the page to make room', () => !phone.page)
    await press('Refuse access')
    await until('the page to come back', () => phone.page)
    await seeNo('Refuse access')
  })

test('too many wrong passcodes shut nobody out whose only second factor is this phone', async () => {
  await signIn('ben')
  await openLink('brimvale://two-factor-auth-setup/?token=setup-2')
  await see('Choose a recovery method')
  await stayAway()
  const { SecurityService }: typeof import('@/services') = require('@/services')
  await SecurityService.setAttemptsCount(9)
  await press('digit-key-2', 'digit-key-4', 'digit-key-6', 'digit-key-8')
  await type('Password', 'Password123')
  await press('Confirm')
  await choosePasscode()
  await see('Choose a recovery method')
})

describe('with this phone as the only second factor, a logout from the lock', () => {
  beforeEach(async () => {
    await signIn('ben')
    await openLink('brimvale://two-factor-auth-setup/?token=setup-2')
    await press('Cancel')
    await see('On')
    await stayAway()
    await press('Log out')
    await answer('Are you sure you would like to log out?', 'Log out')
    await type('Password', 'Password123')
  })

  test.each([
    ['comes back hours later', comeBackLate],
    [
      'comes back hours after "Confirm" was pressed',
      async () => {
        const release = await holdAnswer('POST /oauth/reauth/', () => press('Confirm'))
        await comeBackLate()
        release()
      },
    ],
    [
      'finds the phone still open',
      async () => {
        letTimePass()
        await press('Show password')
      },
    ],
  ])('leaves no password to whoever %s', async (_, arrive) => {
    await leave()
    comeBack()
    expect((await see('Password')).props.value).toBe('Password123')
    await arrive()
    await see('Hello, Ben!')
    await seeNo('Password')
    await typePasscode()
    await see('On')
  })

  test('ends with a passcode that was left half chosen', async () => {
    await press('Confirm')
    await see('Create passcode to access the app')
    await comeBackLate()
    await typePasscode()
    await see('On')
    await seeNo('Choose a recovery method')
  })
})

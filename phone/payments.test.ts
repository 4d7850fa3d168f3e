import {
  back,
  openLink,
  phone,
  platform,
  press,
  restart,
  see,
  seeNo,
  signIn,
  type,
  typePasscode,
  until,
} from './steps'

/** From the dashboard to the bank's page, and approved there; gives the link with which the bank leads back. */
const payAtTheBank = async () => {
  await signIn()
  await press('portfolio-12', 'Options', 'Add cash', 'bank-account-1')
  await type('Amount', '250.50')
  await press('Continue')
  await until("the bank's page", () => phone.opened.find((address) => address.includes('/bank/payment/')))
  const { return_uri } = await platform.control<{ return_uri: string }>('bank', { approve: true })
  return return_uri
}

test.each([
  ['reaches the running app', async (link: string) => openLink(link)],
  [
    'starts the app anew',
    async (link: string) => {
      await restart(link)
      await typePasscode()
    },
  ],
])('a client pays in from a linked account, and the link back %s', async (_, comeBackBy) => {
  await comeBackBy(await payAtTheBank())
  await see('£250.50 has been added to your account')
  await press('Continue')
  await see('£500.50')
  await seeNo('£250.50 has been added to your account')
  await back()
  await see('portfolio-12')
  await seeNo('Options')
  expect(await platform.requests({ method: 'POST', path: '/open-banking/payments/' })).toHaveLength(1)
})

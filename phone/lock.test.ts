import { back, phone, restart, see, seeNo, signIn, typePasscode, untilDrawn } from './steps'

test("a link starts the app; Android's back neither passes the lock nor loses the link's target", async () => {
  await signIn()
  await restart('brimvale://dashboard/portfolio/12/')
  await see('Hello, Anna!')
  await untilDrawn('Options')
  await back()
  await typePasscode()
  await see('Options')

  await back()
  await seeNo('Options')
  await see('portfolio-12')
  expect(phone.hasExited).toBe(false)
  await back()
  expect(phone.hasExited).toBe(true)
})

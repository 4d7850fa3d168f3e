import { findAll } from './harness/screen'
import {
  back,
  comeBack,
  launch,
  leave,
  phone,
  restart,
  see,
  seeNo,
  signIn,
  typePasscode,
  until,
  untilDrawn,
} from './steps'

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

test('the app is covered also when it is left before more than the keypad is drawn', async () => {
  await signIn()
  await leave()
  let left: Promise<void> | undefined
  const onDrawn = () => {
    if (findAll('digit-key-1').length) left ??= leave()
  }
  await launch({ onDrawn })
  await untilDrawn('dashboard')
  await left
  const { StoreService }: typeof import('@/services') = require('@/services')
  await until('the cover', () => StoreService.getStore()?.getState().app.isBackground)
  comeBack()
  await typePasscode()
  await see('dashboard')
})

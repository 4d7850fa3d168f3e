/*
 * Signs in on an Android phone whose storage fails, once because the key is refused and once
 * because the disk is full. In the first journey the key works again later, and logging out must
 * then clear what was stored meanwhile.
 */
import {
  answer,
  launch,
  leave,
  logIn,
  phone,
  press,
  restart,
  see,
  signIn,
  testOn,
  typePasscode,
} from './steps'

testOn('android', "who signs in after Android has lost the app's key stays signed in", async () => {
  await signIn()
  await leave()
  phone.refusesKey = true
  await launch()
  // Taken only after the launch: this file keeps its own imports when the app restarts, so one at
  // the top could be another copy than the running app reports to.
  const { crash }: typeof import('@/device') = require('@/device')
  const report = jest.spyOn(crash, 'captureException').mockReturnValue()
  await see('welcome-login-button')
  // Neither the phone's id nor the client's secrets could be read.
  expect(report).toHaveBeenCalled()

  await logIn('anna')
  await restart()
  await typePasscode()
  await see('dashboard')

  // It was only for a while.
  phone.refusesKey = false
  await restart()
  await typePasscode()
  await press('Profile', 'Log out')
  await answer('Are you sure you would like to log out?', 'Log out')
  await see('welcome-login-button')
  await leave()
  expect([...phone.secrets.keys()].filter((name) => !name.endsWith('installation_device_id'))).toEqual([])
})

testOn('android', 'a client can sign in on a phone whose disk is full', async () => {
  phone.isFull = true
  await signIn()
})

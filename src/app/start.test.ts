import { storage } from '@/device'
import { SecurityService } from '@/services'
import { start } from './start'

jest.useFakeTimers()

test('a passcode that was just created is asked for, also when the app ended before it was noted', async () => {
  await storage.write({
    'auth/scope': '"fully_authorised"',
    'app/isSetupPin': 'true',
    'app/isBackground': 'true',
    'app/lastActivityTime': '1',
  })
  await SecurityService.setPin('1357')
  const { store } = await start()
  expect(await start()).toEqual(expect.objectContaining({ store }))
  const { isLocked, isSetupPin, isBackground } = store.getState().app
  expect({ isLocked, isSetupPin, isBackground }).toEqual({
    isLocked: true,
    isSetupPin: false,
    isBackground: false,
  })
})

import { launchUntil } from './harness/evaluated'
import { phone, signIn, until } from './steps'

const isHeavy = (file: string) => /@amplitude|@react-native-firebase|react-native-appsflyer/.test(file)
const listHeavy = () => Object.keys(require.cache).filter(isHeavy)

test('an outside service without its key is never loaded', async () => {
  await signIn()
  expect(listHeavy()).toEqual([])
})

test('with their keys they are loaded after the first screen, and started', async () => {
  phone.keys = { amplitudeKey: 'amplitude-key', appsFlyerKey: 'appsflyer-key' }
  phone.hasFirebaseFile = true
  const files = await launchUntil('welcome-login-button')
  expect(files).toContain('src/device/sdks.ts')
  expect(files.filter(isHeavy)).toEqual([])
  await signIn()
  await until('all three', () => Object.keys(phone.startedSdks).length === 3)
  expect(phone.startedSdks).toEqual({
    amplitude: 'amplitude-key',
    appsFlyer: 'appsflyer-key',
    firebase: '[DEFAULT]',
  })
})

test('the screens behind the welcome screen wait until they are opened', async () => {
  const files = await launchUntil('welcome-login-button')
  expect(files.filter((file) => /^src\/screens\/.*Screen\.tsx$/.test(file))).toEqual([
    'src/screens/flows/auth/welcome/WelcomeScreen.tsx',
  ])
})

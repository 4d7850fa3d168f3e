/*
 * Checks which modules are loaded at a given moment, so that the first screen doesn't wait for
 * code it has no use for. `launchUntil` gives the files loaded by the time a named view shows, and
 * `require.cache` tells what is there after a whole sign-in.
 */
import { launchUntil } from './harness/evaluated'
import { leave, phone, signIn, until } from './steps'

const isHeavy = (file: string) =>
  /@amplitude|@react-native-firebase|react-native-appsflyer|react-native-fbsdk-next/.test(file)
const listHeavy = () => Object.keys(require.cache).filter(isHeavy)

test('an outside service without its key is never loaded', async () => {
  await signIn()
  expect(listHeavy()).toEqual([])
})

test('with their keys they are loaded after the first screen, and started', async () => {
  phone.keys = { amplitudeKey: 'amplitude-key', appsFlyerKey: 'appsflyer-key', facebookAppId: 'facebook-id' }
  phone.hasFirebaseFile = true
  const files = await launchUntil('welcome-login-button')
  // Shows that the list does contain files of the app, without which the empty result below would
  // prove nothing.
  expect(files).toContain('src/device/sdks.ts')
  expect(files.filter(isHeavy)).toEqual([])
  // Launches again and goes on to the dashboard, past the point where the services are loaded.
  await signIn()
  await until('all four', () => Object.keys(phone.startedSdks).length === 4)
  expect(phone.startedSdks).toEqual({
    amplitude: 'amplitude-key',
    appsFlyer: 'appsflyer-key',
    facebook: 'facebook-id',
    firebase: '[DEFAULT]',
  })
})

const isScreen = (file: string) => /^src\/(screens|modals)\/.*Screen\.tsx$/.test(file)
/** Large tables and parsers, and the sheets that open by name, of which the quick start is the largest. */
const isForLater = (file: string) =>
  /node_modules\/(libphonenumber-js|countr[\w-]+|marked|markdown-truncate|entities|hyphen)\/|QuickStartSheet/.test(
    file,
  )

test('before the first screen no other is loaded, and nothing that only others need', async () => {
  const signedOut = await launchUntil('welcome-login-button')
  expect(signedOut.filter(isScreen)).toEqual(['src/screens/flows/auth/welcome/WelcomeScreen.tsx'])
  expect(signedOut.filter(isForLater)).toEqual([])
  expect(signedOut).not.toContain('src/hooks/app/useClientData.ts')
  expect(signedOut).not.toContain('src/sheets/bottomSheet/BottomSheet.tsx')

  await signIn()
  // The app saves what it has, so the next launch finds a client with a passcode and begins at the
  // lock.
  await leave()
  const signedIn = await launchUntil('digit-key-1')
  // The lock needs no file that counts as a screen, so not even the welcome screen may be loaded
  // here.
  expect(signedIn.filter(isScreen)).toEqual([])
  expect(signedIn.filter(isForLater)).toEqual([])
})

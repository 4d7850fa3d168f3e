/*
 * Compares what the phone stores before a client signs in with what is left after the logout. In
 * between, the client fills the storage by opening pages and uploading a picture. Both readings
 * follow a `leave`, so they are taken at the same point of the app's life.
 */
import { answer, back, launch, leave, phone, press, see, seeNo, signInWithFinger } from './steps'

/** What is the same for every client, and the phone's own times. */
const nobodys =
  /^(dictionary\/|features\/|securities\/(items|providers|collections|etags)$|app\/last\w+Time$)/

/**
 * Goes down into objects and lists: { a: '', b: [0, null] } is blank, and so is {}, as `every`
 * holds for an empty list.
 */
const isBlank = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).every(isBlank) : !value

/** The stored rows that say anything. */
const readRows = () =>
  [...phone.databases.values()]
    .flatMap((database) => database.exec('SELECT key, value FROM records ORDER BY key')[0]?.values ?? [])
    .filter(([key, text]) => !nobodys.test(String(key)) && !isBlank(JSON.parse(String(text))))

test('a logout leaves nothing of the client on the phone', async () => {
  await launch()
  await see('welcome-login-button')
  await leave()
  const untouched = readRows()
  expect(untouched).not.toEqual([])

  await signInWithFinger()
  await press(/^Global growth/)
  await press(/World Equity/)
  await see('Buy / Sell')
  await back()
  await back()
  await press('Profile', 'Change your profile picture', 'Upload')
  await seeNo('AE')
  await press('Continue')
  // What Android's libraries have kept meanwhile.
  for (const folder of ['http-cache', 'image_manager_disk_cache'])
    phone.files.set(`file:///data/cache/${folder}/0`, Buffer.from('Anna'))

  await press('Log out')
  await answer('Are you sure you would like to log out?', 'Log out')
  await see('welcome-login-button')
  await leave()

  // Asks that each row left now was there before, with the same value. Rows may be missing, but
  // none may be new or changed.
  expect(untouched).toEqual(expect.arrayContaining(readRows()))
  expect([...phone.secrets.keys()]).toEqual([expect.stringContaining('installation_device_id')])
  expect([...phone.files.keys()]).toEqual([])
})

import { answer, back, leave, phone, press, see, seeNo, signIn } from './steps'

/** What is the same for every client, and what the phone notes about itself. */
const nobodys =
  /^(version|(dictionary|features)\/.*|securities\/(items|providers|collections|etags)|app\/(last(Activity|Refresh)Time|appTheme|isBackground))$/

const isBlank = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).every(isBlank) : !value

const readRows = () =>
  [...phone.databases.values()].flatMap(
    (database) => database.exec('SELECT key, value FROM records')[0]?.values ?? [],
  ) as [key: string, text: string][]

test('a logout leaves nothing of the client on the phone', async () => {
  await signIn()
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

  const rows = readRows()
  expect(rows.length).toBeGreaterThan(0)
  expect(rows.filter(([key, text]) => !nobodys.test(key) && !isBlank(JSON.parse(text)))).toEqual([])
  expect([...phone.secrets.keys()]).toEqual([expect.stringContaining('installation_device_id')])
  expect([...phone.files.keys()]).toEqual([])
})

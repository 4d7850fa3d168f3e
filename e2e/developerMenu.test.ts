import { signIn, typePasscode } from './client'
import { expect, test } from './journey'

test('a tester switches features on, and points the app at another platform', async ({ app, platform }) => {
  const row = (name: string) => app.getByRole('button', { name })
  const features = app.getByLabel('Features')
  await app.getByText('The ETF investment platform').click()
  await row('New components preview').click()
  await row('Back').filter({ visible: true }).click()
  await row('Local features').click()
  await features.fill(' one,, two ,\none')
  await row('Save').click()
  await expect(app.getByText('Enabled local features')).toBeVisible()
  await row('Back').filter({ visible: true }).click()
  await row('Local features').click()
  await expect(features.filter({ visible: true })).toHaveValue('one, two')

  await app.reload()
  await signIn(app)
  await app.getByTestId('menu').click()
  await app.getByText('App version').click()
  await row('Change API endpoint').click()
  const address = app.getByLabel('API endpoint')
  await address.fill('')
  await expect(app.getByText('API endpoint can’t be empty')).toBeVisible()
  const other = `${platform.url}/api/v0.31`
  await address.fill(other)
  await row('Change and logout').click()
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()

  await signIn(app)
  const asked = app.waitForRequest((request) => request.url().startsWith(`${other}/client/`))
  await app.reload()
  await typePasscode(app)
  await asked
})

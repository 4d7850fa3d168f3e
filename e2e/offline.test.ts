import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { button, press, tryAgain } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'

const regions = (app: Page) => app.getByRole('img', { name: /^\d+ Regions: / })

test('without a connection a page says what it could not load, and loads it at the next try', async ({
  app,
  platform,
}) => {
  const failure = button(app, 'Try again')
  const openTab = (name: string) => app.getByRole('tab', { name, exact: true }).click()
  await signIn(app)
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
  await app.route(`${platform.url}/**`, (route) => route.abort('internetdisconnected'))

  await openPortfolio(app, 12)
  await expect(failure).toBeVisible()
  await expect(app.getByText('Nothing to show just yet')).toBeHidden()
  await openTab('Dividends')
  await expect(failure).toBeVisible()
  await expect(app.getByText('Dividends received')).toBeHidden()

  await press(app, /^Share portfolio outline/)
  await expect(app.getByTestId('sharing-screen').getByTestId('load-failure')).toBeVisible()
  await expect(app.getByRole('img', { name: '0 ETFs' })).toBeHidden()
  await app.keyboard.press('Escape')
  await expect(app.getByTestId('sharing-screen')).toBeHidden()

  await app.unrouteAll()
  // The page may have loaded by itself meanwhile.
  await app.getByTestId('portfolio-screen').getByTestId('refresh').click()
  await expect(app.getByText('Dividends received')).toBeVisible()

  // Analytics are never stored.
  await app.route(`${platform.url}/**`, (route) => route.abort('internetdisconnected'))
  await app.reload()
  await typePasscode(app)
  await openTab('Menu')
  await press(app, 'Analytics')
  await expect(failure).toBeVisible()
  await app.unrouteAll()
  await tryAgain(app, regions(app))
  await expect(regions(app)).toBeVisible()
})

test("the analytics of a client whose portfolios have never arrived aren't called empty", async ({
  app,
  platform,
}) => {
  await app.route(`${platform.url}/**/portfolios/`, (route) => route.abort('internetdisconnected'))
  await signIn(app)
  await app.getByRole('tab', { name: 'Menu' }).click()
  await press(app, 'Analytics')
  await expect(button(app, 'Try again')).toBeVisible()
  await expect(app.getByText('Nothing to show just yet')).toBeHidden()
  await app.unrouteAll()
  await tryAgain(app, regions(app))
  await expect(regions(app)).toBeVisible()
})

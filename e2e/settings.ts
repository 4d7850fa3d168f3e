import type { Page } from '@playwright/test'
import { signIn } from './client'
import { press } from './find'

/** From the welcome screen to the settings' menu, and on through these rows. */
export const openSettings = async (app: Page, name: string, ...rows: (string | RegExp)[]) => {
  await signIn(app, name)
  await press(app, 'Profile', 'Settings', ...rows)
}

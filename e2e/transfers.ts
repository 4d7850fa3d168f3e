import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { press } from './find'
import type { Platform } from './platform'

/** What a client does in the two applications for a transfer. */

export const field = (app: Page, name: string) => app.getByRole('textbox', { name })

export const account = (app: Page) => field(app, 'ISA account or reference number')

export const option = (app: Page, name: string) => app.getByRole('radio', { name })

export const tick = (app: Page) => app.getByRole('checkbox')

/** From the dashboard. */
export const openISAForm = async (app: Page) => {
  await press(app, 'Transfer an ISA')
  await account(app).waitFor()
}

/** Opens a sheet, picks a row, and waits until the sheet has gone. */
export const pick = async (app: Page, opener: RegExp, row: string | RegExp) => {
  await press(app, opener)
  const sheet = app.getByRole('dialog')
  await sheet.getByRole('button', { name: row }).click()
  await expect(sheet).toHaveCount(0)
}

export const pickProvider = (app: Page, name: string) => pick(app, /^Existing (ISA|pension) provider/, name)

export const pickSize = (app: Page, size: 'All' | 'Part') =>
  pick(app, /^How much of your ISA/, `${size} of my ISA with this provider`)

export const getSent = async ({ requests }: Platform, path: string) =>
  (await requests({ method: 'POST', path })).map(({ body }) => body)

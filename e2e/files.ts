import type { Page } from '@playwright/test'

export const pdf = {
  name: 'statement.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4\n%%EOF\n'),
}

/** Any real picture will do. */
export const photo = 'docs/app.png'

/** Presses the button that opens a picker, and picks this file there. */
export const choose = async (page: Page, name: string, file: string | typeof pdf) => {
  const picker = page.waitForEvent('filechooser')
  await page.getByRole('button', { name, exact: true }).click()
  await (await picker).setFiles(file)
}

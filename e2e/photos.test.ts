import type { Page } from '@playwright/test'
import { choose, pdf } from './files'
import { button } from './find'
import { expect, test } from './journey'
import { expectInSight } from './sight'

/** Nobody is signed in on the development page: the uploads end here. */
const open = async (page: Page, appUrl: string) => {
  const sent: string[] = []
  await page.route('**/bank-accounts/3/files/', (route) => {
    sent.push(route.request().headers()['content-type'] ?? '')
    return route.fulfill({ json: {}, headers: { 'Access-Control-Allow-Origin': '*' } })
  })
  await page.goto(`${appUrl}/dev?show=Photos`)
  await button(page, 'Upload').click()
  return sent
}

test('"back" closes only the camera; a double press on its shutter uploads one photo', async ({
  page,
  appUrl,
}) => {
  const sent = await open(page, appUrl)
  await button(page, 'Take a photo').click()
  await expectInSight(button(page, 'Take photo'))
  await page.keyboard.press('Escape')
  await button(page, 'Take a photo').click()
  await page.waitForFunction(() => document.querySelector('video')?.readyState === 4)
  await button(page, 'Take photo').evaluate((shutter: HTMLElement) => [shutter.click(), shutter.click()])
  await expect(page.getByLabel('Uploaded')).toBeVisible()
  await expect(button(page, 'Take a photo')).toBeHidden()
  await expect(button(page, 'Continue')).toBeEnabled()
  expect(sent).toEqual([expect.stringContaining('multipart/form-data')])
})

test('after a PDF, a picture that cannot be read is a failed upload', async ({ page, appUrl }) => {
  const sent = await open(page, appUrl)
  await choose(page, 'Choose from files', pdf)
  await expect(page.getByLabel('Uploaded')).toBeVisible()
  await expect(button(page, 'Choose from files')).toBeHidden()
  await button(page, 'Upload').click()
  await choose(page, 'Choose from gallery', { ...pdf, name: 'broken.png', mimeType: 'image/png' })
  await expect(page.getByLabel('Upload failed')).toBeVisible()
  await expect(button(page, 'Continue')).toBeDisabled()
  expect(sent).toHaveLength(1)
})

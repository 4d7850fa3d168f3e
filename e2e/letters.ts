import type { BrowserContext } from '@playwright/test'

/** As phones do where the client has set larger letters. Only a page with `isMobile` follows. */
export const enlargeLetters = async (context: BrowserContext, scale: number) => {
  await context.addInitScript((percent) => {
    const sheet = new CSSStyleSheet()
    sheet.replaceSync(`html { text-size-adjust: ${percent}% !important }`)
    document.adoptedStyleSheets.push(sheet)
  }, scale * 100)
  await context.route(/\/_expo\/.*\.js$/, async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replaceAll('fontScale:1', `fontScale:${scale}`)
    await route.fulfill({ response, body })
  })
}

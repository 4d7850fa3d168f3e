import type { Page } from '@playwright/test'

/** The tab that a press opens, once it has loaded: the browser can miss the closing of one that still loads. */
export const openTab = async (app: Page, act: () => Promise<unknown>) => {
  const [tab] = await Promise.all([app.context().waitForEvent('page'), act()])
  await tab.waitForLoadState()
  return tab
}

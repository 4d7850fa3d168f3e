import type { Locator } from '@playwright/test'
import { expect } from '@playwright/test'

/** Expects that the client sees it without scrolling. Playwright alone would scroll to what is clipped. */
export const expectInSight = async (target: Locator) => {
  await expect(target).toBeVisible()
  await expect(target).toBeInViewport({ ratio: 0.99 })
  const isOnTop = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect()
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  }
  await expect.poll(() => target.evaluate(isOnTop), { message: 'nothing lies over it' }).toBe(true)
}

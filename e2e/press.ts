import type { Locator, Page } from '@playwright/test'

/** Longer than a press, in milliseconds. */
const holdTime = 700

/** Opens what only a long press opens. */
export const longPress = (target: Locator) => target.click({ delay: holdTime })

/** A click with no touch or key before it. */
export const pressByScreenReader = (target: Locator) => target.dispatchEvent('click')

/** Between two presses of a hasty client, in seconds. */
const haste = 0.15

export const findSpot = async (target: Locator) => {
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

/** Taps along a button, before the finger is back where it began. */
const tapsAlong = 8

/**
 * Presses for as long as `goesOn` says: on one spot, or each time `drift` points further right. A slow machine doesn't
 * make the client any slower.
 */
export const tapOn = async (
  page: Page,
  { x, y }: { x: number; y: number },
  goesOn: () => boolean,
  drift = 0,
) => {
  const browser = await page.context().newCDPSession(page)
  const start = Date.now() / 1000
  for (let taps = 0; goesOn(); taps += 1) {
    if (taps) await page.waitForTimeout(haste * 1000)
    const timestamp = start + taps * haste
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      await browser.send('Input.dispatchMouseEvent', {
        type,
        x: x + (taps % tapsAlong) * drift,
        y,
        button: 'left',
        clickCount: 1,
        timestamp,
      })
  }
}

/** Whatever lies there by the second time. */
export const pressHastily = async (target: Locator, times = 2, drift = 0) => {
  let left = times
  await tapOn(target.page(), await findSpot(target), () => left-- > 0, drift)
}

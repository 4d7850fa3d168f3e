import type { Locator } from '@playwright/test'

/** Longer than a press, in milliseconds. */
const holdTime = 700

/** Opens what only a long press opens. */
export const longPress = (target: Locator) => target.click({ delay: holdTime })

/** A click with no touch or key before it. */
export const pressByScreenReader = (target: Locator) => target.dispatchEvent('click')

/** Between two presses of a hasty client, in seconds. */
const haste = 0.15

/** On one spot, whatever lies there by the second time. A slow machine doesn't make the client any slower. */
export const pressHastily = async (target: Locator, times = 2) => {
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  const page = target.page()
  const browser = await page.context().newCDPSession(page)
  const press = async (timestamp: number) => {
    const spot = { x: x + width / 2, y: y + height / 2, button: 'left', clickCount: 1, timestamp } as const
    for (const type of ['mousePressed', 'mouseReleased'] as const)
      await browser.send('Input.dispatchMouseEvent', { type, ...spot })
  }
  const time = Date.now() / 1000
  for (let count = 0; count < times; count += 1) {
    if (count) await page.waitForTimeout(haste * 1000)
    await press(time + count * haste)
  }
}

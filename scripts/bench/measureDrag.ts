import { setTimeout as wait } from 'node:timers/promises'
import type { Locator } from '@playwright/test'
import { measureWork, slowDown } from './pages'

const moves = 240

/**
 * Milliseconds of work on the page's one thread for each frame, while a finger goes to and fro across something and
 * the processor is slowed fourfold.
 */
export const measureDrag = async (target: Locator): Promise<number> => {
  const page = target.page()
  await target.scrollIntoViewIfNeeded()
  const box = await target.boundingBox()
  if (!box) throw new Error(`The page doesn't show ${target}`)
  const y = box.y + box.height / 2

  const devtools = await slowDown(page)
  await page.mouse.move(box.x + 20, y)
  await page.mouse.down()
  await page.mouse.move(box.x + 60, y, { steps: 4 })

  const { busy, frames } = await measureWork(page, devtools, async () => {
    for (let move = 0; move < moves; move++) {
      const x = box.x + (box.width * (1 - Math.cos(move / 40))) / 2
      // Not waited for: a finger doesn't wait either.
      devtools.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y, button: 'left', buttons: 1 })
      await wait(12)
    }
  })
  await page.mouse.up()
  await devtools.detach()
  return busy / frames
}

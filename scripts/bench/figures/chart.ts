import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { measureWork, slowDown } from '../pages'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'

const moves = 240

/**
 * Milliseconds of work on the page's one thread for each frame, while a finger crosses five years of daily values
 * and the processor is slowed fourfold. The app is a build for the test environment: others lack the page with the
 * charts.
 */
const measureChart = async (page: Page, appUrl: string): Promise<number> => {
  await page.goto(`${appUrl}/dev?show=Charts`)
  const drawing = page.getByTestId('five-years')
  await drawing.scrollIntoViewIfNeeded()
  const box = await drawing.boundingBox()
  if (!box) throw new Error('The page shows no chart of five years')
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

export const chart: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const phone = await newPhone()
  const milliseconds = await measureChart(await phone.newPage(), url)
  heading('Dragging on a chart of five years, processor slowed fourfold')
  print('One frame', ms(milliseconds, 1), 'a frame lasts 16.7 ms')
}

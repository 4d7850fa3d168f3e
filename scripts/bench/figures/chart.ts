import { measureDrag } from '../measureDrag'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'

/** The app is a build for the test environment: others lack the page with the charts. */
export const chart: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const phone = await newPhone()
  const page = await phone.newPage()
  await page.goto(`${url}/dev?show=Charts`)
  const milliseconds = await measureDrag(page.getByTestId('five-years'))
  heading('Dragging on a chart of five years, processor slowed fourfold')
  print('One frame', ms(milliseconds, 1), 'a frame lasts 16.7 ms')
}

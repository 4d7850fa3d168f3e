/*
 * Times key presses in one field of the ISA transfer form. The form is opened and left to settle
 * at full speed; the processor is slowed just for the typing.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { account, openISAForm } from '../../../e2e/transfers'
import { openSignedIn, slowDown } from '../pages'
import { heading } from '../print'
import type { Figure } from '../runFigures'
import { printKeys, timeKeys } from '../typing'

/** The form is long, and a key must draw only its own field again. */
export const transferForm: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  await openISAForm(page)
  // Keys go to whatever has the focus, so the field is clicked first.
  await account(page).click()
  await wait(2000)

  const devtools = await slowDown(page)
  await page.evaluate(timeKeys)
  // Thirty keys, 150 ms apart: at least about 4.5 seconds.
  await page.keyboard.type('1234567890'.repeat(3), { delay: 150 })
  const keys = await page.evaluate<number[]>('keys')
  await devtools.detach()

  heading('The form of an ISA transfer, processor slowed fourfold')
  printKeys(keys)
}

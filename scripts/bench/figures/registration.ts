/*
 * Measures how long a client waits after "Continue" in the registration while each answer is held
 * back. Ben is set back to an unfinished registration before he signs in, and the wizard is opened
 * at full speed. Then each round goes two pages forward, timed, and two back, untimed, so that the
 * next begins on the same page. The times are taken by a script inside the page, which keeps
 * Playwright's own delays out of them.
 */
import type { Page } from '@playwright/test'
import { signIn } from '../../../e2e/client'
import { continueButton, expectPage, openWizard } from '../../../e2e/registration'
import { control } from '../control'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const delay = 100
const rounds = 5

/**
 * Timed inside the page: from the click until the next page is the one on show and begins to glide in. As a text:
 * the page doesn't know the helpers of compiled functions.
 */
const watch = (title: string) => `void (turning = new Promise((resolve) => {
  addEventListener('click', () => {
    const start = performance.now()
    const isShown = (heading) => heading.textContent === '${title}' && !heading.closest('[aria-hidden="true"], [inert]')
    const look = () => {
      const passed = performance.now() - start
      if ([...document.querySelectorAll('[role="heading"]')].some(isShown)) resolve(passed)
      else if (passed > 60000) resolve(null)
      else requestAnimationFrame(look)
    }
    look()
  }, { capture: true, once: true })
}))`

/**
 * The watcher must be in place before the click, as it starts its clock on that very event.
 * `turning` is a global of the page that each call replaces with a new promise.
 */
const measureTurn = async (page: Page, title: string) => {
  await page.evaluate(watch(title))
  await continueButton(page).click()
  // Evaluating a promise waits for its value: the time passed, or null once a minute has gone by
  // without the heading.
  const milliseconds = await page.evaluate<number | null>('turning')
  if (milliseconds === null) throw new Error(`"${title}" didn't follow`)
  await expectPage(page, title)
  return milliseconds
}

/** What a client waits between two pages of the registration. */
export const registration: Figure = async ({ serve, newPhone }) => {
  const { url, platform } = await serve()
  await control(platform, 'PATCH', 'clients/ben@example.com', { client: { state: 'NOT_COMPLETED' } })
  const page = await (await newPhone()).newPage()
  await page.goto(url)
  await signIn(page, 'ben')
  await openWizard(page)
  // Set only now, so that signing in and opening the wizard aren't held back.
  await control(platform, 'POST', 'rules', { path: '**', delay, times: 9999 })

  const person: number[] = []
  const addresses: number[] = []
  for (let round = 0; round < rounds; round++) {
    person.push(await measureTurn(page, 'Residential address'))
    addresses.push(await measureTurn(page, 'Provide tax information'))
    // Escape leads back in reverse order: from the tax page to the address, then to the personal
    // information, where the next round starts.
    for (const title of ['Residential address', 'Personal information']) {
      await page.keyboard.press('Escape')
      await expectPage(page, title)
    }
  }
  // Two answers that wait for each other, so 200 ms is the part of each figure that the delay
  // alone explains.
  const chain = `the change and the reload of the contacts ${ms(2 * delay)}`
  heading(`From "Continue" to the registration's next page, each answer held back for ${delay} ms`)
  print('Personal information', ms(median(person)), chain)
  print('Addresses', ms(median(addresses)), chain)
}

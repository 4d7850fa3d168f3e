import type { BrowserContext } from '@playwright/test'
import { slowDown, storeAccount } from '../pages'
import { heading, median, ms, print } from '../print'
import type { Figure } from '../runFigures'

const rounds = 7

interface Start {
  phone: BrowserContext
  url: string
  /** What the first screen is pressed on. */
  testId: string
}

/** Milliseconds from the first byte asked for until something on the page answers a press. */
const measureOnce = async ({ phone, url, testId }: Start) => {
  const page = await phone.newPage()
  await slowDown(page)
  const begin = performance.now()
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByTestId(testId).click({ trial: true })
  const milliseconds = performance.now() - begin
  await page.close()
  return milliseconds
}

/**
 * The middle of several starts of each, with the processor slowed fourfold. They take turns, so that whatever else
 * keeps the machine busy slows all of them alike.
 */
const measureStarts = async <Name extends string>(starts: Record<Name, Start>) => {
  const names = Object.keys(starts) as Name[]
  const times = Object.fromEntries(names.map((name) => [name, [] as number[]])) as Record<Name, number[]>
  for (let round = 0; round < rounds; round++)
    for (const name of names) times[name].push(await measureOnce(starts[name]))
  return Object.fromEntries(names.map((name) => [name, median(times[name])])) as Record<Name, number>
}

export const start: Figure = async ({ serve, newPhone }) => {
  const { url } = await serve()
  const blankApp = await serve('blank')
  const visitor = await newPhone()
  const client = await newPhone()
  await storeAccount(client, url)
  const { blank, signedOut, signedIn } = await measureStarts({
    blank: { phone: visitor, url: blankApp.url, testId: 'blank-button' },
    signedOut: { phone: visitor, url, testId: 'welcome-login-button' },
    signedIn: { phone: client, url, testId: 'digit-key-1' },
  })
  heading('Cold start until the first screen answers, processor slowed fourfold')
  print('Signed out', ms(signedOut), `blank app ${ms(blank)}`)
  print('Signed in, full account and 1,000 ETFs', ms(signedIn), `blank app ${ms(blank)}`)
}

import type { BrowserContext } from '@playwright/test'

const slowdown = 4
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
  const devtools = await phone.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const start = performance.now()
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByTestId(testId).click({ trial: true })
  const milliseconds = performance.now() - start
  await page.close()
  return milliseconds
}

/**
 * The middle of several starts of each, with the processor slowed fourfold. They take turns, so that whatever else
 * keeps the machine busy slows all of them alike.
 */
export const measureStarts = async <Name extends string>(starts: Record<Name, Start>) => {
  const names = Object.keys(starts) as Name[]
  const times = Object.fromEntries(names.map((name) => [name, [] as number[]])) as Record<Name, number[]>
  for (let round = 0; round < rounds; round++)
    for (const name of names) times[name].push(await measureOnce(starts[name]))
  const middle = (all: number[]) => all.sort((a, b) => a - b)[Math.floor(rounds / 2)] ?? Number.NaN
  return Object.fromEntries(names.map((name) => [name, middle(times[name])])) as Record<Name, number>
}

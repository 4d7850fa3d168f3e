import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { control } from '../control'
import { openSignedIn } from '../pages'
import { heading, ms, print } from '../print'
import type { Figure } from '../runFigures'

interface Received {
  time: string
  path: string
}

const delay = 100
/** How many requests a browser has under way at once; phones send more. */
const connections = 6

/**
 * The whole data refresh of a cold start with each answer held back for 100 ms. `chain` is the longest chain of
 * requests that need each other: is the token good, which portfolios are there, what do they hold. `least` is what
 * a browser needs for so many requests, however early they are asked for.
 */
const measureRefresh = async (page: Page, platform: string) => {
  const readRequests = async () => {
    const all: Received[] = await (await control(platform, 'GET', 'requests')).json()
    // Pictures are no data.
    return all.filter(({ path }) => !path.startsWith('/assets/'))
  }
  await control(platform, 'POST', 'rules', { path: '**', delay, times: 9999 })
  await control(platform, 'DELETE', 'requests')
  await page.reload()

  let received: Received[] = []
  for (let quiet = 0; quiet < 10; ) {
    await wait(delay)
    const now = await readRequests()
    quiet = now.length > received.length || now.length === 0 ? 0 : quiet + 1
    received = now
  }
  await control(platform, 'DELETE', 'rules')
  const moments = received.map(({ time }) => Date.parse(time))
  const milliseconds = Math.max(...moments) - Math.min(...moments) + delay
  // The first one, which looks at the token, goes alone.
  const least = delay + Math.ceil((received.length - 1) / connections) * delay
  return { milliseconds, requests: received.length, chain: 3 * delay, least }
}

export const refresh: Figure = async ({ serve, newPhone }) => {
  const { url, platform } = await serve()
  const page = await openSignedIn(await newPhone(), url)
  const { requests, milliseconds, chain, least } = await measureRefresh(page, platform)
  heading(`Whole data refresh, each answer held back for ${delay} ms`)
  print(
    `${requests} requests`,
    ms(milliseconds),
    `longest chain ${ms(chain)}; six at a time, as browsers send, at least ${ms(least)}`,
  )
}

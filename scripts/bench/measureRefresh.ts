import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'

interface Received {
  time: string
  path: string
}

const delay = 100
/** As many requests a browser has under way at once; phones send more. */
const connections = 6

/**
 * The whole data refresh of a cold start with each answer held back for 100 ms. `chain` is the longest chain of
 * requests that need each other: is the token good, which portfolios are there, what do they hold. `least` is what
 * a browser needs for so many requests, however early they are asked for.
 */
export const measureRefresh = async (page: Page, platform: string) => {
  const control = (what: string, method: string, body?: object) =>
    fetch(`${platform}/__control/${what}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    })
  const readRequests = async () => {
    const all: Received[] = await (await control('requests', 'GET')).json()
    // Pictures are no data.
    return all.filter(({ path }) => !path.startsWith('/assets/'))
  }
  await control('rules', 'POST', { path: '**', delay, times: 9999 })
  await control('requests', 'DELETE')
  await page.reload()

  let received: Received[] = []
  for (let quiet = 0; quiet < 10; ) {
    await wait(delay)
    const now = await readRequests()
    quiet = now.length > received.length || now.length === 0 ? 0 : quiet + 1
    received = now
  }
  await control('rules', 'DELETE')
  const moments = received.map(({ time }) => Date.parse(time))
  const milliseconds = Math.max(...moments) - Math.min(...moments) + delay
  // The first one, which looks at the token, goes alone.
  const least = delay + Math.ceil((received.length - 1) / connections) * delay
  return { milliseconds, requests: received.length, chain: 3 * delay, least }
}

import type { Page, Request } from '@playwright/test'
import { expect } from '@playwright/test'
import type { Platform } from './platform'

/** A request, and what the platform answers it. */
export interface Rule {
  path: string
  method: string
  [answer: string]: unknown
}

/** What the platform has been sent there, oldest first. */
export const getBodies = async ({ requests }: Platform, method: string, path: string | RegExp) => {
  const sent =
    typeof path === 'string'
      ? await requests({ method, path })
      : (await requests({ method })).filter((request) => path.test(request.path))
  return sent.map(({ body }) => body)
}

/** The refresh tokens that were sent to be renewed. Each works once; whoever sends it again is signed out. */
export const getSpentTokens = async (platform: Platform) =>
  (await getBodies(platform, 'POST', '/oauth/token/')).flatMap(
    (body) => (body as { refresh_token?: string }).refresh_token ?? [],
  )

export const setFlags = ({ control }: Platform, flags: Record<string, boolean>) =>
  control('platform', { flags }, 'PATCH')

/**
 * Sends a change, whose answer waits until these rules are set: they hold from its request on. Set before, they would
 * also meet what the page loads by itself, or what it must still learn to send anything.
 */
export const sendThenSet = async (
  { control, requests }: Platform,
  change: Rule,
  send: () => Promise<unknown>,
  ...rules: Rule[]
) => {
  const { method, path } = change
  const getCount = async () => (await requests({ method, path })).length
  const before = await getCount()
  await control('rules', { ...change, delay: [600_000] })
  await send()
  await expect.poll(getCount).toBe(before + 1)
  for (const rule of rules) await control('rules', rule)
  await control('release', {})
}

/** Lets go the answer that a rule holds back, once its request has come: a page can be busy before it asks. */
export const letGo = async ({ control, requests }: Platform, request: { method?: string; path: string }) => {
  await expect.poll(async () => (await requests(request)).at(-1)?.status).toBe(0)
  await control('release', {})
}

/** What follows from an answer is drawn within the next frame. */
const drawNext = (app: Page) =>
  app.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))))

/** Waits until the page has taken in all that it has asked for, and asks for nothing more. */
export const untilQuiet = async (app: Page) => {
  const getLast = async () => (await app.requests()).at(-1)
  for (let last: Request | undefined; last !== (await getLast()); ) {
    last = await getLast()
    // Not until it has finished: of a picture, and of an answer from the cache, that is never told.
    for (const request of await app.requests()) await request.response()
    await drawNext(app)
  }
}

/** Does what makes the page ask there, and waits until the page has taken in the answer. */
export const untilHeard = async (app: Page, address: string, act: () => Promise<unknown>) => {
  const answer = app.waitForResponse(address)
  await act()
  await (await answer).finished()
  await drawNext(app)
}

/** Holds back requests to an address until the returned function is called. */
export const hold = async (app: Page, address: string | RegExp) => {
  let release = () => {}
  const released = new Promise<void>((resolve) => {
    release = resolve
  })
  await app.route(address, (route) => released.then(() => route.continue()))
  return release
}

/** As `hold`, but the returned function also waits for the first answer. */
export const holdBack = async (app: Page, address: string | RegExp) => {
  const release = await hold(app, address)
  return async () => {
    const answer = app.waitForResponse(address)
    release()
    await (await answer).finished()
  }
}

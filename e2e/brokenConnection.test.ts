import type { Page } from '@playwright/test'
import { expect, test } from './journey'

const PATH = '/api/v0.31/client/password/reset/'

/** As the app's own client sends it. */
const post = (page: Page) =>
  page.evaluate(
    (path) =>
      new Promise<string>((resolve) => {
        const request = new XMLHttpRequest()
        request.open('POST', path)
        request.setRequestHeader('Content-Type', 'application/json')
        request.onload = () => resolve(`answer ${request.status}`)
        request.onerror = () => resolve('no answer')
        request.send('{"email":"anna@example.com"}')
      }),
    PATH,
  )

test('a browser doesn’t repeat by itself what a broken connection has carried out', async ({
  platform,
  page,
}) => {
  await page.goto(`${platform.url}/page`)
  // The connection is in use already: only then would a browser try again.
  for (const _ of [1, 2, 3]) expect(await post(page)).toBe('answer 200')
  await platform.control('requests', undefined, 'DELETE')
  await platform.control('rules', { path: '/client/password/reset/', status: 0, carryOut: true })
  expect(await post(page)).toBe('no answer')
  expect(await platform.requests({ method: 'POST' })).toHaveLength(1)
})

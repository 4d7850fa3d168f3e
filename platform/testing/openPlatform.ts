import { makeApp } from '../app'
import type { Method } from '../http'
import { makeWorld } from '../makeWorld'
import { openSession } from '../profile/sessions'

interface Answer {
  status: number
  // biome-ignore lint/suspicious/noExplicitAny: tests read answers as a person would.
  body: any
  headers: Headers
}

const API = 'http://127.0.0.1/api/v0.31'

/** A platform of the test's own, asked without a network. */
export const openPlatform = (today = '2026-03-02') => {
  const world = makeWorld({ origin: 'http://127.0.0.1:4010', appUrl: 'http://localhost:8080', today })
  const app = makeApp(world)

  const ask = async (url: string, method: Method, body?: unknown, headers?: HeadersInit): Promise<Answer> => {
    const isForm = body instanceof FormData
    const response = await app.request(url, {
      method,
      headers: { ...(!isForm && { 'Content-Type': 'application/json' }), ...headers },
      ...(body !== undefined && { body: isForm ? body : JSON.stringify(body) }),
    })
    const text = await response.text()
    const isJson = response.headers.get('content-type')?.startsWith('application/json')
    return { status: response.status, body: isJson ? JSON.parse(text) : text, headers: response.headers }
  }

  /** Signs a client of the seeds in: 'anna'. */
  const as = (name: string) => {
    const account = world.accounts.find(({ client }) => client.email === `${name}@example.com`)
    if (!account) throw new Error(`${name} is not among the seeds`)
    const { tokens } = openSession(world, account.client.id, 'fully_authorised')
    const call = (method: Method) => (path: string, body?: unknown) =>
      ask(API + path, method, body, { Authorization: `Bearer ${tokens.access_token}` })
    return {
      account,
      get: call('GET'),
      post: call('POST'),
      put: call('PUT'),
      patch: call('PATCH'),
      delete: call('DELETE'),
    }
  }

  return { world, ask, as }
}

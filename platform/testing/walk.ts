import type { Route } from '../http'
import { openPlatform } from './openPlatform'

/** Who asks, what, and with which body. */
export type ContractCall = [client: string, call: string, body?: unknown]

const ROOT = 'http://127.0.0.1'

const routeOf = (routes: Route[], call: string) => {
  const [method, url = ''] = call.split(' ')
  const [path = ''] = url.split('?')
  const matches = routes.filter(
    (route) =>
      route.method === method &&
      new RegExp(`^${route.path.replace(/:\w+(\{.+?\})?/g, '[^/]+')}$`).test(decodeURI(path)),
  )
  // As the platform does it: a fixed segment goes before a parameter.
  return matches.sort((a, b) => a.path.split(':').length - b.path.split(':').length)[0]
}

/** Asks every call once, each a fresh platform, and compares the answer with the record it is described by. */
export const walkContract = (routes: Route[], calls: ContractCall[]) => {
  test.each(calls)('%s: %s answers what its record says', async (...row) => {
    const [name, call, body] = row
    const { ask, as } = openPlatform()
    const [method = 'GET', path = ''] = call.split(' ')
    const route = routeOf(routes, call)
    const client = as(name)
    const send = {
      GET: client.get,
      POST: client.post,
      PUT: client.put,
      PATCH: client.patch,
      DELETE: client.delete,
    }[method]!
    const response =
      route?.base === 'root'
        ? await ask(ROOT + path, method as Route['method'], body)
        : await send(path, body)
    expect({ status: response.status, body: response.body }).toMatchObject({ status: 200 })
    if (route?.answer) expect(route.answer.safeParse(response.body).error?.issues).toBeUndefined()
    else if (route?.base === 'api') expect(response.body).toEqual({})
  })

  test('no call is left out', () => {
    const walked = new Set(calls.map(([, call]) => routeOf(routes, call)))
    const left = routes.filter((route) => !walked.has(route)).map(({ method, path }) => `${method} ${path}`)
    expect(left).toEqual([])
  })
}

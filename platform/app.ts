import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono } from 'hono'
import { answer, isControl, notFoundResponse, refusalResponse, tokenHolder } from './answer'
import { takeRule } from './control/rules'
import type { Rule } from './control/schemas'
import type { Received } from './control/state'
import type { Route } from './http'
import { refuse } from './http'
import type { ReadRequest } from './request'
import { API_BASES, pathOf, readRequest } from './request'
import { routes } from './routes'
import type { World } from './world'

interface Env {
  Bindings: HttpBindings
  Variables: { request: ReadRequest }
}

/** For every answer that doesn't say otherwise. */
const HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, HEAD, POST, PUT, PATCH, DELETE, OPTIONS',
  'Access-Control-Allow-Headers':
    'Authorization, Content-Type, Accept, If-None-Match, X-Debug, Strapi-Response-Format',
  'Access-Control-Expose-Headers': 'ETag, Retry-After',
  // In seconds. Else a browser asks anew before each call.
  'Access-Control-Max-Age': '600',
  'Cache-Control': 'no-store',
}

/** A fixed segment goes before a parameter, and that before a wildcard. */
const rank = ({ path }: Route) =>
  path.replace(/[^/]+/g, (segment) => (segment.startsWith('*') ? '2' : segment.startsWith(':') ? '1' : '0'))

const received = (world: World, request: ReadRequest): Received => {
  const { path, apiPath, method, query, headers, body, files } = request
  const fileFacts = Object.entries(files).map(([name, { filename, type, size }]) => [
    name,
    { filename, type, size },
  ])
  return {
    time: world.now(),
    method,
    path: apiPath ?? path,
    query: Object.fromEntries(
      [...new Set(query.keys())].map((key) => {
        const values = query.getAll(key)
        return [key, values.length > 1 ? values : (values[0] ?? '')]
      }),
    ),
    headers: Object.fromEntries(headers),
    body: fileFacts.length ? { ...body, ...Object.fromEntries(fileFacts) } : body,
    status: 0,
    email: tokenHolder(world, headers)?.account.client.email ?? null,
  }
}

const ordered = ({ status = 200, body = {}, text = JSON.stringify(body), headers }: Rule) =>
  new Response(status === 204 || status === 304 ? null : text, {
    status,
    headers: { 'Content-Type': 'application/json', ...headers },
  })

const hold = ({ control: { held } }: World, delay: number) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(release, delay).unref()
    function release() {
      clearTimeout(timer)
      held.delete(release)
      resolve()
    }
    held.add(release)
  })

/** Breaks it after the headers: a browser that has received nothing at all would repeat the request by itself. */
const breakConnection = ({ outgoing }: HttpBindings) => {
  outgoing.writeHead(200, { ...HEADERS, 'Content-Length': 2 })
  outgoing.flushHeaders()
  outgoing.socket?.destroySoon()
}

export const makeApp = (world: World) => {
  const app = new Hono<Env>({ getPath: pathOf })

  app.use(async (context, next) => {
    if (context.req.method === 'OPTIONS') context.res = new Response(null, { status: 204 })
    else await next()
    for (const [name, value] of Object.entries(HEADERS))
      if (!context.res.headers.has(name)) context.res.headers.set(name, value)
  })

  app.use(async (context, next) => {
    const request = await readRequest(context.req)
    context.set('request', request)
    if (isControl(request)) return next()

    const entry = received(world, request)
    world.control.requests.push(entry)
    const taken = takeRule(world.control, request)
    const { rule, delay = 0 } = taken ?? {}
    if (rule?.status === undefined || rule.carryOut) await next()
    if (delay) await hold(world, delay)
    if (rule?.status === 0) {
      breakConnection(context.env)
      context.res = RESPONSE_ALREADY_SENT.clone()
      return
    }
    if (rule?.status !== undefined) {
      // Otherwise the headers of the replaced answer would stay.
      context.res = undefined
      context.res = ordered(rule)
    } else {
      for (const [name, value] of Object.entries(rule?.headers ?? {})) context.res.headers.set(name, value)
    }
    entry.status = context.res.status
  })

  const sorted = [...routes].sort((a, b) => rank(a).localeCompare(rank(b)))
  const register = (route: Route, paths: string[]) =>
    app.on(route.method, paths, (context) =>
      answer(world, route, context.get('request'), context.req.param() as Record<string, string>),
    )
  for (const route of sorted.filter(({ base }) => base === 'api')) {
    register(
      route,
      API_BASES.map((base) => base + route.path),
    )
  }
  app.all('/api/*', notFoundResponse)
  for (const route of sorted.filter(isControl)) register(route, [route.path])
  app.all('/__control/*', () => refusalResponse(refuse('There is no such control call')))
  for (const route of sorted.filter((each) => each.base === 'root' && !isControl(each))) {
    register(route, [route.path])
  }
  app.notFound(notFoundResponse)
  app.onError(refusalResponse)
  return app
}

import { createHash } from 'node:crypto'
import type { Call, Route } from './http'
import { bearerOf, invalid, notFound, Refusal, refuse } from './http'
import { findSession } from './profile/sessions'
import type { ReadRequest } from './request'
import type { Account, Session, World } from './world'

const jsonResponse = (status: number, body: unknown, headers: Record<string, string> = {}) =>
  new Response(JSON.stringify(body ?? {}), {
    status,
    headers: { 'Content-Type': 'application/json', ...headers },
  })

export const tokenHolder = (world: World, headers: Headers) => {
  const token = bearerOf(headers)
  const session = token ? findSession(world, token) : null
  const account = session && world.accounts.find(({ client }) => client.id === session.accountId)
  return session && account ? { session, account } : null
}

/** Calls of tests, which get their refusals as plain text. */
export const isControl = ({ path }: Pick<ReadRequest, 'path'>) => path.startsWith('/__control/')

const callOf = (world: World, route: Route, request: ReadRequest, params: Record<string, string>): Call => {
  const holder = route.base === 'api' ? tokenHolder(world, request.headers) : null
  if (!route.open) {
    if (!holder) throw refuse('invalid_token', 401)
    const { scope } = holder.session
    if (scope !== 'fully_authorised' && !route.anyScope) throw refuse(scope, 403)
  }
  if (!request.body) throw isControl(request) ? refuse('The body is not JSON') : invalid('The body')
  return {
    world,
    // Missing for an open call without a valid token, which uses `visitor` instead.
    account: holder?.account as Account,
    session: holder?.session as Session,
    visitor: holder?.account ?? null,
    params,
    query: request.query,
    body: request.body,
    files: request.files,
    headers: request.headers,
  }
}

/** 304 when the app has this very answer already. */
const withETag = (response: Response, { path, query, headers }: ReadRequest, body: string) => {
  const hash = createHash('sha1').update(`${path}?${query}\n${body}`).digest('base64url')
  const etag = `"${hash}"`
  if (headers.get('if-none-match') === etag)
    return new Response(null, { status: 304, headers: { ETag: etag } })
  response.headers.set('ETag', etag)
  return response
}

export const refusalResponse = (error: unknown) => {
  if (error instanceof Refusal) return jsonResponse(error.status, error.body, error.headers)
  console.error(error)
  return jsonResponse(500, { error: 'server_error' })
}

export const notFoundResponse = () => refusalResponse(notFound())

/** The platform's own answer, with its effect on the state. */
export const answer = async (
  world: World,
  route: Route,
  request: ReadRequest,
  params: Record<string, string>,
): Promise<Response> => {
  try {
    const result = await route.handler(callOf(world, route, request, params))
    if (result instanceof Response) return result
    const response = jsonResponse(200, result)
    if (request.method !== 'GET' || route.base !== 'api') return response
    return withETag(response, request, JSON.stringify(result ?? {}))
  } catch (error) {
    return refusalResponse(error)
  }
}

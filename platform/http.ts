import type { output, ZodType } from 'zod'
import type { Account, Session, World } from './world'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

/** A file of a multipart body. */
export interface UploadedFile {
  filename: string
  type: string
  size: number
  bytes: Uint8Array
}

/** What a handler gets: the request, and whose it is. */
export interface Call {
  world: World
  /** The signed-in client. Open calls without a valid token have none: they use `visitor`. */
  account: Account
  session: Session
  visitor: Account | null
  params: Record<string, string>
  query: URLSearchParams
  /** JSON object or list, form fields, or the text parts of a multipart body. */
  body: Record<string, unknown>
  files: Record<string, UploadedFile>
  headers: Headers
}

export interface Route {
  method: Method
  /** Relative to the API base: '/portfolios/:id/'. With `base: 'root'` from the root. */
  path: string
  base: 'api' | 'root'
  /** Needs no token and ignores a bad one. */
  open: boolean
  /** Allowed before the second factor is passed. */
  anyScope: boolean
  /** What a successful answer must look like; a test checks it. Absent: 200 {}. */
  answer?: ZodType
  /** Answers the body, or a `Response` for anything that is not JSON. */
  handler: (call: Call) => unknown
}

type Options = Partial<Pick<Route, 'base' | 'open' | 'anyScope' | 'answer'>>

/** For what isn't the API: it answers from the root, and to anybody. */
export const OUTSIDE_API = { base: 'root', open: true } as const

export const route = (
  method: Method,
  path: string,
  handler: Route['handler'],
  options: Options = {},
): Route => ({ method, path, handler, base: 'api', open: false, anyScope: false, ...options })

/** A list in its barest form: an empty one has no body. */
export const bareList = (records: unknown[]) => (records.length ? records : new Response())

/** The platform says no. Thrown by handlers before they change anything. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {
    super(`${status} ${JSON.stringify(body)}`)
  }
}

/** 400 {error: code}: sign-in, two-factor, phone and status problems. */
export const refuse = (error: string, status = 400) => new Refusal(status, { error })

/** 400 {errors: [{code, message}]}: refusals with a text for the client. */
export const refuseWithText = (code: string, message: string) =>
  new Refusal(400, { errors: [{ code, message }] })

/** 400 {non_field_errors: [{code, message}]}: orders and withdrawals. */
export const refuseMoney = (code: string, message: string) =>
  new Refusal(400, { non_field_errors: [{ code, message }] })

/** Invalid input; the message names the field. */
export const invalid = (field: string) => refuseWithText('invalid', `${field} is not valid`)

export const notFound = () => refuse('not_found', 404)

export const bearerOf = (headers: Headers) => /^Bearer (.+)$/.exec(headers.get('authorization') ?? '')?.[1]

/** The body as the schema describes it; refuses the first field that isn't so. */
export const readBody = <Schema extends ZodType>({ body }: Pick<Call, 'body'>, schema: Schema) => {
  const { success, data, error } = schema.safeParse(body)
  if (!success) throw invalid(error.issues[0]?.path.join('.') || 'The body')
  return data as output<Schema>
}

import { log } from '@/device'
import { NotificationService } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { checkIOResponse } from './checkIOResponse'
import { checkResponse, getErrorBasic } from './checkResponse'
import { getAPIError } from './errors'

const anAnswer = (changes: Partial<ApiResponse<unknown>>): ApiResponse<unknown> => ({
  ok: false,
  status: 400,
  headers: {},
  config: {
    url: '/portfolios/12/securities/34/',
    method: 'get',
    headers: { Authorization: 'Bearer secret-token' },
    data: { password: 'secret-password' },
  },
  ...changes,
})

const refused = { errors: [{ code: 'insufficient_funds', message: 'Not enough cash' }] }

/** What the client sees and what the crash reports get. */
const watch = () => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  log.entries.length = 0
  return () => ({
    toast: showError.mock.calls[0]?.[0],
    notes: log.entries.map(({ name, data }): Record<string, unknown> => ({ name, ...(data as object) })),
  })
}

describe('the platform refuses in several shapes', () => {
  const emailTaken = 'This email is already in use'
  const cases: [unknown, { code: string; message?: string; handled?: boolean }][] = [
    [refused, { code: 'insufficient_funds', message: 'Not enough cash' }],
    [{ errors: [{ message: { odd: true } }] }, { code: 'api_error', handled: false }],
    [{ errors: [] }, { code: 'api_error', handled: false }],
    [{ email: [emailTaken] }, { code: 'email_already_used', message: emailTaken, handled: false }],
    [{ email: ['Enter a valid email'] }, { code: 'api_error', handled: false }],
    [{ error: 'invalid_key' }, { code: 'invalid_key', handled: true }],
    [{ error: 'toString' }, { code: 'toString', handled: false }],
    [{ error: { type: 'validation_error' } }, { code: 'api_error', handled: false }],
    [{ non_field_errors: [{ code: 'withdrawal_exists' }] }, { code: 'withdrawal_exists', handled: true }],
    ['<html>Bad gateway</html>', { code: 'api_error', handled: false }],
    ['', { code: 'empty_data', handled: false }],
  ]
  test.each(cases)('%j', (data, { code, message, handled }) => {
    const error = getAPIError(anAnswer({ data }))
    expect([error.code, error.message, error.meta?.handled]).toEqual([code, message, handled])
  })
})

describe('a data hook', () => {
  const report = (text: string, status: number) => ({
    name: 'message',
    message: `API [/portfolios/12/securities/34/][${status}]: ${text}`,
    fingerprint: ['/portfolios/id/securities/id/', String(status), 'get'],
  })
  const wrong = 'Something went wrong'
  const cases: [string, Partial<ApiResponse<unknown>>, ReturnType<ReturnType<typeof watch>>][] = [
    ['a failure without a body', { status: 500 }, { toast: wrong, notes: [report(wrong, 500)] }],
    ['an unknown code', { data: { error: 'odd' } }, { toast: wrong, notes: [report(wrong, 400)] }],
    ['a text of the platform', { data: refused }, { toast: 'Not enough cash', notes: [] }],
    ['a code that the hook explains', { data: { error: 'invalid_key' } }, { toast: undefined, notes: [] }],
    ['a missing token', { status: 401, data: refused }, { toast: undefined, notes: [] }],
    ['a deprecated version', { status: 410, data: { error: 'deprecated' } }, { toast: undefined, notes: [] }],
    [
      'no answer',
      { status: undefined, problem: 'TIMEOUT_ERROR' },
      {
        toast: wrong,
        notes: [
          {
            name: 'breadcrumb',
            category: 'api',
            message: 'Empty request status: /portfolios/12/securities/34/',
          },
        ],
      },
    ],
  ]
  test.each(cases)('%s', (_name, changes, seen) => {
    const look = watch()
    expect(checkIOResponse(anAnswer(changes))).toBe(false)
    expect(look()).toEqual(seen)
  })

  test('can ask for silence', () => {
    const look = watch()
    expect(checkIOResponse(anAnswer({ status: 500 }), false)).toBe(false)
    expect(look()).toEqual({ toast: undefined, notes: [] })
  })

  test('takes a cached answer and a bare number', () => {
    expect(checkIOResponse(anAnswer({ ok: true, status: 304, data: [] }))).toBe(true)
    expect(checkIOResponse(anAnswer({ ok: true, status: 200, data: 1 }))).toBe(true)
  })
})

describe('a store loader', () => {
  const cases: [string, Partial<ApiResponse<unknown>>, boolean, string][] = [
    ['a failure', { status: 500, data: {} }, true, 'status: 500'],
    ['an error in a successful body', { ok: true, status: 200, data: { errors: [] } }, true, 'api_error'],
    ['no content', { ok: true, status: 200 }, false, 'empty_data'],
    ['a missing token', { status: 401, data: { error: 'invalid_token' } }, false, 'invalid_token'],
  ]
  test.each(cases)('%s', (_name, changes, isShown, code) => {
    const look = watch()
    const answer = anAnswer(changes)
    expect(checkResponse(answer)).toBe(false)
    expect(getErrorBasic(answer).code).toBe(code)
    const text = `API [/portfolios/12/securities/34/][${answer.status}]: Something wrong`
    const { toast, notes } = look()
    expect(toast).toBe(isShown ? 'Something wrong' : undefined)
    expect(notes).toEqual(
      isShown
        ? [
            {
              name: 'message',
              message: text,
              fingerprint: [text.replace('12', 'id')],
              extra: { status: answer.status, problem: undefined, data: answer.data },
            },
          ]
        : [],
    )
  })

  test('takes a bare number', () => {
    expect(checkResponse(anAnswer({ ok: true, status: 200, data: 1 }))).toBe(true)
  })
})

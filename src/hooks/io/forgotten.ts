import type { ApiError } from '@/api'

/** The client who asked has signed out; nobody waits for this answer. */
export const forgotten: ApiError = { code: 'empty_response', meta: { handled: true } }

import { crash } from '@/device'
import type { ApiResponse } from './ApiResponse'
import { noAnswer } from './client/askingFirst'

/** Runs a step that a malformed answer can break. An error is reported, and the result is then undefined. */
export const attempt = async <Result>(step: () => Result | Promise<Result>) => {
  try {
    return await step()
  } catch (error) {
    crash.captureException(error)
    return undefined
  }
}

/** A call that throws counts as unanswered, since its request may have been sent. */
export const attemptCall = async <Body>(call: () => Promise<ApiResponse<Body>>): Promise<ApiResponse<Body>> =>
  (await attempt(call)) ?? { ...noAnswer, problem: 'UNKNOWN_ERROR' }

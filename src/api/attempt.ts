import { crash } from '@/device'
import type { ApiResponse } from './ApiResponse'
import { noAnswer } from './client/askingFirst'

/** Runs a step that an odd answer can break. What it throws is reported, and it gives nothing then. */
export const attempt = async <Result>(step: () => Result | Promise<Result>) => {
  try {
    return await step()
  } catch (error) {
    crash.captureException(error)
    return undefined
  }
}

/** A call that throws may have left all the same: it counts as unanswered. */
export const attemptCall = async <Body>(call: () => Promise<ApiResponse<Body>>): Promise<ApiResponse<Body>> =>
  (await attempt(call)) ?? { ...noAnswer, problem: 'UNKNOWN_ERROR' }

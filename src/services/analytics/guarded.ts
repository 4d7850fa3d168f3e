import { crash } from '@/device'

/** Calls an outside service. A failure is reported and never reaches the caller. */
export const guarded = async (run: () => unknown) => {
  try {
    await run()
  } catch (error) {
    crash.captureException(error)
  }
}

import { crash } from '@/device'

/** What an outside service fails at is reported, and never reaches the caller. */
export const guarded = async (run: () => unknown) => {
  try {
    await run()
  } catch (error) {
    crash.captureException(error)
  }
}

/*
 * Hands askToLogOut the logout as a callback instead of running it directly.
 */
import type { AlertOptions } from '@/device'
import { askToLogOut, logoutFor } from '@/hooks'

export const confirmLogout = (options?: AlertOptions) =>
  askToLogOut(() => logoutFor('2FA explicit logout'), options)

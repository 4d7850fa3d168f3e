import { askToLogOut, logoutFor } from '@/hooks'

export const confirmLogout = () => askToLogOut(() => logoutFor('2FA explicit logout'))

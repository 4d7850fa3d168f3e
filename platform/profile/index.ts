import type { Route } from '../http'
import { accountCareRoutes } from './accountCare'
import { checkRoutes } from './checks'
import { clientRoutes } from './clients'
import { contactRoutes } from './contacts'
import { pushRequestRoutes } from './pushRequests'
import { recoveryPhraseRoutes } from './recoveryPhrases'
import { settingRoutes } from './settings'
import { signInRoutes } from './signIn'
import { smsCodeRoutes } from './smsCodes'
import { twoFactorRoutes } from './twoFactor'

export const profileRoutes: Route[] = [
  ...signInRoutes,
  ...twoFactorRoutes,
  ...smsCodeRoutes,
  ...pushRequestRoutes,
  ...recoveryPhraseRoutes,
  ...clientRoutes,
  ...accountCareRoutes,
  ...contactRoutes,
  ...checkRoutes,
  ...settingRoutes,
]

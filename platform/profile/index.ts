import type { Route } from '../http'
import { accountCareRoutes } from './accountCare'
import { checkRoutes } from './checks'
import { clientRoutes } from './clients'
import { contactRoutes } from './contacts'
import { offerRoutes } from './offers'
import { panelRoutes } from './panels'
import { pushRequestRoutes } from './pushRequests'
import { questionnaireRoutes } from './questionnaire'
import { recoveryPhraseRoutes } from './recoveryPhrases'
import { reportRoutes } from './reports'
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
  ...offerRoutes,
  ...questionnaireRoutes,
  ...settingRoutes,
  ...panelRoutes,
  ...reportRoutes,
]

import { reducer as analytics } from './analytics'
import { reducer as app } from './app'
import { reducer as auth } from './auth'
import { reducer as bankAccount } from './bankAccount'
import { reducer as client } from './client'
import { reducer as company } from './company'
import { reducer as contact } from './contact'
import { reducer as dictionary } from './dictionary'
import { reducer as features } from './features'
import { reducer as hints } from './hints'
import { reducer as marketing } from './marketing'
import { reducer as navigation } from './navigation'
import { reducer as network } from './network'
import { reducer as notification } from './notification'
import { reducer as openChanges } from './openChanges'
import { reducer as panel } from './panel'
import { reducer as pendingOrders } from './pendingOrders'
import { reducer as portfolio } from './portfolio'
import { reducer as projection } from './projection'
import { reducer as questionnaire } from './questionnaire'
import { reducer as recurringPayment } from './recurringPayment'
import { reducer as report } from './report'
import { reducer as securities } from './securities'
import { reducer as significantControl } from './significantControl'
import { reducer as story } from './story'
import { reducer as transaction } from './transaction'

/** Every slice under the key where it sits in the state. */
export const reducers = {
  app,
  auth,
  analytics,
  bankAccount,
  client,
  company,
  contact,
  projection,
  portfolio,
  recurringPayment,
  transaction,
  questionnaire,
  dictionary,
  report,
  panel,
  notification,
  navigation,
  securities,
  significantControl,
  pendingOrders,
  openChanges,
  features,
  hints,
  story,
  marketing,
  network,
}

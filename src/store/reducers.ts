import { reducer as analytics } from './analytics/slice'
import { reducer as app } from './app/slice'
import { reducer as auth } from './auth/slice'
import { reducer as bankAccount } from './bankAccount/slice'
import { reducer as client } from './client/slice'
import { reducer as company } from './company/slice'
import { reducer as contact } from './contact/slice'
import { reducer as dictionary } from './dictionary/slice'
import { reducer as features } from './features/slice'
import { reducer as hints } from './hints/slice'
import { reducer as loaded } from './loaded/slice'
import { reducer as marketing } from './marketing/slice'
import { reducer as navigation } from './navigation/slice'
import { reducer as network } from './network/slice'
import { reducer as notification } from './notification/slice'
import { reducer as panel } from './panel/slice'
import { reducer as pendingOrders } from './pendingOrders/slice'
import { reducer as portfolio } from './portfolio/slice'
import { reducer as projection } from './projection/slice'
import { reducer as questionnaire } from './questionnaire/slice'
import { reducer as recurringPayment } from './recurringPayment/slice'
import { reducer as report } from './report/slice'
import { reducer as securities } from './securities/slice'
import { reducer as significantControl } from './significantControl/slice'
import { reducer as story } from './story/slice'
import { reducer as transaction } from './transaction/slice'
import { reducer as unsettledChanges } from './unsettledChanges/slice'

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
  unsettledChanges,
  features,
  hints,
  loaded,
  story,
  marketing,
  network,
}

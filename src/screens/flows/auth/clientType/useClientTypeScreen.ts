/*
 * Supplies the handlers of the two client types: both report the choice to analytics, but an
 * individual goes on inside the app while a business is sent to the browser.
 */
import { links } from '@/device'
import { AnalyticService, getEndpoints, navigate } from '@/services'

const track = (type: 'INDIVIDUAL' | 'SME') =>
  AnalyticService.trackEvent('client_type_selected', { client_type: type })

export const useClientTypeScreen = () => ({
  handleIndividual: () => {
    track('INDIVIDUAL')
    navigate('Auth', 'CreateAccountScreen')
  },
  /** A business signs up on the web site. */
  handleBusiness: () => {
    links.openURL(`${getEndpoints().brimvale.host}/pre-flight/?type=BUSINESS`)
    track('SME')
  },
})

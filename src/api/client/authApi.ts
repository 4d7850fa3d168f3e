import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from './createClient'
import { insertAccessToken, trackClient } from './headers'

const { send, getBaseURL, setBaseURL } = createTransport(() => getEndpoints().brimvale.baseURL)

/** The platform's token endpoints: nothing is cached, repeated or noted here. */
export const authApi = {
  ...createVerbs((request) => send(insertAccessToken(trackClient(request)))),
  getBaseURL,
  setBaseURL,
}

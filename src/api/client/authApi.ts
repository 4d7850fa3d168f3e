import { getEndpoints } from '@/services'
import { createTransport, createVerbs } from './createClient'
import { insertAccessToken, trackClient } from './headers'

const { send, getBaseURL, setBaseURL } = createTransport(() => getEndpoints().brimvale.baseURL)

/** The platform's token endpoints: nothing is cached, repeated or noted here. A request may bring its own token. */
export const authApi = {
  ...createVerbs((request) =>
    send(trackClient(request.headers.Authorization ? request : insertAccessToken(request))),
  ),
  getBaseURL,
  setBaseURL,
}

import { crash } from '@/device'
import { getEndpoints, SecurityService, session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { namesError } from '../checkResponse'
import { noteAnswered } from '../loadNews'
import { TokenService } from '../tokens/TokenService'
import { askForLatest } from './askForLatest'
import type { Request, Send } from './createClient'
import { createTransport, createVerbs } from './createClient'
import { etagRequest, etagResponse, etagResponseTransform } from './etag'
import { getAuthorization, insertAccessToken, trackClient, withHeaders } from './headers'
import { errorLogging, handle410 } from './monitors'
import { unwanted } from './turns'

const transport = createTransport(() => getEndpoints().brimvale.baseURL)

const prepare = (request: Request) =>
  insertAccessToken(trackClient(etagRequest(withHeaders(request, { Accept: '*/*' }))))

/** Whether the token has been renewed for another request since this one left. */
const isTokenRenewed = ({ headers }: Request) =>
  SecurityService.hasAccessToken() && headers.Authorization !== getAuthorization()

/**
 * Renews the token and repeats the request once, unless its client has signed out meanwhile. A change that was refused
 * with a token which is still valid isn't repeated: a wrong code or password would count twice.
 */
const handle401 = async <T>(request: Request, refused: ApiResponse<T>, isSignedOut: () => boolean) => {
  const isValid = isTokenRenewed(request) || (await TokenService.refresh())
  const canRepeat = isValid && (request.method === 'get' || isTokenRenewed(request))
  if (!canRepeat || isSignedOut()) return refused
  crash.addBreadcrumb({
    category: 'api',
    message: 'Repeated request with new token',
    data: { url: request.url, method: request.method },
  })
  return transport.send<T>(insertAccessToken(request))
}

const ask = async <T>(request: Request): Promise<ApiResponse<T>> => {
  const isSignedOut = session.watch()
  const prepared = prepare(request)

  let response = await transport.send<T>(prepared)
  if (!isSignedOut()) {
    etagResponse(prepared, response)
    if (response.status === 401) response = await handle401(prepared, response, isSignedOut)
  }
  handle410(response)
  if (isSignedOut()) return unwanted(response.config)

  const answer = etagResponseTransform(prepared, response)
  errorLogging(answer)
  if (answer.ok && !namesError(answer)) noteAnswered()
  return answer
}

const send: Send = <T>(request: Request) => askForLatest<T>(request, ask)

/** The platform, in the name of the signed-in client. */
export const api = {
  ...createVerbs(send),
  getBaseURL: transport.getBaseURL,
  setBaseURL: transport.setBaseURL,
}

import { crash } from '@/device'
import { NotificationService, StoreService } from '@/services'
import { getErrorMessageByCode } from '../errors'
import { entry } from './entry'
import { refreshToken, renewToken } from './refreshToken'
import { authorizeUser, identifyUser } from './signIn'

interface TokenRequest {
  /** What the request is for. A second request for the same shares its answer. */
  purpose: string
  entry: number
  answer: Promise<string>
}

interface Identification {
  showError?: boolean
  onFailure?: (code: string) => void
}

const note = (message: string) =>
  crash.addBreadcrumb({ category: 'api', message: `Refresh token: ${message}` })

/**
 * One token request at a time. Each operation gives the scope, or an empty text when there is no valid token.
 */
export class TokenService {
  /** The one asked for last; the next one waits for it. */
  private static currentTokenRequest?: TokenRequest

  private static getCurrent() {
    const request = TokenService.currentTokenRequest
    // A request of a client who has signed out, or of an earlier try to sign in, holds up no other.
    return request?.entry === entry.current() ? request : undefined
  }

  private static enqueue(purpose: string, ask: () => Promise<string>) {
    const startedIn = entry.current()
    const before = TokenService.getCurrent()?.answer ?? Promise.resolve('')
    const answer = before
      .then(() => (entry.current() === startedIn ? ask() : ''))
      .catch((error) => {
        crash.captureException(error)
        return ''
      })
    const request = { purpose, entry: startedIn, answer }
    TokenService.currentTokenRequest = request
    answer.then(() => {
      if (TokenService.currentTokenRequest === request) TokenService.currentTokenRequest = undefined
    })
    return answer
  }

  static async refresh() {
    if (!StoreService.getStore()) {
      note('Empty store')
      return ''
    }
    const running = TokenService.getCurrent()
    if (running?.purpose === 'refresh') {
      note('Request exists')
      return running.answer
    }
    note('Create request')
    return TokenService.enqueue('refresh', refreshToken)
  }

  /**
   * Asks for new tokens even while the old ones are valid, since only new ones tell the scope. Gives an empty text
   * also when no answer came.
   */
  static async renew() {
    if (!StoreService.getStore()) return ''
    return TokenService.enqueue('renew', async () => (await renewToken()) ?? '')
  }

  static async login(username: string, password: string) {
    if (!StoreService.getStore()) return ''
    const purpose = `login ${username} ${password}`
    const running = TokenService.getCurrent()
    if (running?.purpose === purpose) return running.answer
    entry.begin()
    return TokenService.enqueue(purpose, () => authorizeUser(username, password))
  }

  /** Checks the password of the signed-in client. A toast explains a failure, unless `showError` is false. */
  static async identify(password: string, { showError = true, onFailure }: Identification = {}) {
    if (!StoreService.getStore()) return ''
    return TokenService.enqueue('identify', () =>
      identifyUser(password, (code) => {
        if (showError) NotificationService.showError(getErrorMessageByCode(code))
        onFailure?.(code)
      }),
    )
  }

  /** Whether this is the client's password now, without a toast; undefined when the platform doesn't tell. */
  static async isPassword(password: string) {
    let isWrong = false
    const onFailure = (code: string) => {
      isWrong = code === 'wrong_password'
    }
    if (await TokenService.identify(password, { showError: false, onFailure })) return true
    return isWrong ? false : undefined
  }
}

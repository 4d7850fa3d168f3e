/*
 * Carries the app's requests over Node's HTTP client to the journey's platform and tells the
 * outcome through the events that React Native's XMLHttpRequest listens for. The two phones call
 * it differently, so each has an entry that brings its arguments into one shape for the common
 * start. A map of open requests decides who may still be answered: once an id has left it, later
 * events for that id are dropped. Journeys can hold an answer back or lose it through the shared
 * phone state.
 */
import type { ClientRequest } from 'node:http'
import { request } from 'node:http'
import { noteFault } from '../harness/faults'
import { platform } from '../harness/platform'
import { emit, fakeNativeModule, later, onProcessEnd } from './native'
import { phone } from './phone'

type Headers = Record<string, string>
type FormPart<PartHeaders> = { headers: PartHeaders; string?: string; uri?: string }
type Body<PartHeaders = Headers> = { string?: string; formData?: FormPart<PartHeaders>[] }

interface Query {
  method: string
  url: string
  headers: Headers
  data: Body
  timeout: number
  withCredentials: boolean
}

/** Android gets headers as a list. */
type HeaderList = [name: string, value: string][]

const boundary = 'phone-form-boundary'

/**
 * Lays the parts out as multipart text, a boundary line, headers and content for each, then a
 * closing boundary. The pieces are joined as buffers because a file's bytes wouldn't survive being
 * turned into a string.
 */
const toFormBody = (parts: FormPart<Headers>[]) =>
  Buffer.concat(
    [
      ...parts.flatMap(({ headers, string, uri = '' }) => {
        // A text part wins even when it is empty; only a part without one is looked up among the
        // phone's files.
        const content = string ?? phone.files.get(uri)
        if (content === undefined) noteFault(`A form names a file that isn't on the phone: ${uri}`)
        const head = Object.entries(headers)
          .map(([name, value]) => `${name}: ${value}\r\n`)
          .join('')
        return [`--${boundary}\r\n${head}\r\n`, content ?? '', '\r\n']
      }),
      `--${boundary}--\r\n`,
    ].map((piece) => Buffer.from(piece)),
  )

/** Whether the app has the plugin that sends each change once. The plugin's own Kotlin can't run here. */
const sendsEachChangeOnce = () =>
  require('../../app.config').default.plugins.includes('./plugins/withEachChangeOnce')

/**
 * Phones send a request again when a connection that has worked breaks ahead of the answer. Android does so also with a
 * change, unless its body may be sent only once. React Native gives each of these a body, be it an empty one.
 */
const mayLeaveAgain = (method: string) =>
  !['POST', 'PUT', 'PATCH'].includes(method) || (phone.system === 'android' && !sendsEachChangeOnce())

/**
 * Taking the hold out first makes it count for one answer: the next call of the same name goes
 * straight through. Without a hold there is nothing to wait for.
 */
const waitForRelease = (call: string) => {
  const hold = phone.heldAnswers.get(call)
  phone.heldAnswers.delete(call)
  return hold && new Promise<void>(hold)
}

/** The native side of React Native's `XMLHttpRequest`, over Node. */
export const fakeNetworking = () => {
  const open = new Map<number, ClientRequest>()
  /** A connection that has brought an answer stays open for the next request. */
  let isConnected = false
  const abortRequest = (id: number) => {
    const sent = open.get(id)
    // The id goes before the request is destroyed, so that an error raised by destroying it finds
    // no open request and stays untold.
    open.delete(id)
    sent?.destroy()
  }
  const complete = (id: number, error: string | null, isTimeout = false) => {
    // A request may meet an error, a timeout and its end; whichever comes first is told, and the
    // rest find the id gone.
    if (!open.has(id)) return
    abortRequest(id)
    emit('didCompleteNetworkResponse', [id, error, isTimeout])
  }

  const start = (id: number, { method, url, headers: given, data, timeout, withCredentials }: Query) => {
    if (!url.startsWith(platform.url)) return noteFault(`A request leaves for ${url}`)
    if (withCredentials) noteFault(`The last client's cookies go along to ${url}`)
    // Header names come in any case, and the checks below look for "content-type" in small
    // letters.
    const headers = Object.fromEntries(
      Object.entries(given).map(([name, value]) => [name.toLowerCase(), value]),
    )
    if (phone.system === 'android' && data.string !== undefined && !headers['content-type'])
      noteFault(`Android refuses a body without a content type: ${url}`)
    if (data.formData)
      headers['content-type'] = `${headers['content-type'] ?? 'multipart/form-data'}; boundary=${boundary}`

    // Names the call as journeys do: a POST to "/api/v1.2/portfolios/?a=1" becomes "POST
    // /portfolios/".
    const call = `${method} ${new URL(url).pathname.replace(/^\/api\/v[\d.]+/, '')}`

    const send = () => {
      // Noted before sending, because only a connection that had already worked earns a second
      // try. A break sets isConnected to false, so the repeated request starts with false here and
      // its own failure is told to the app.
      const isUsedAgain = isConnected
      const sent = request(url, { method, headers, timeout, agent: false }, (response) => {
        // The platform has already carried the request out by now. The error leads to the handler
        // below, which sends it again or reports it.
        if (phone.lostAnswers.delete(call)) return sent.destroy(new Error('unexpected end of stream'))
        const chunks: Buffer[] = []
        response.on('data', (chunk) => chunks.push(chunk))
        response.on('error', ({ message }) => complete(id, message))
        response.on('end', async () => {
          await waitForRelease(call)
          // The app may have aborted the request, or ended, while the answer was held.
          if (!open.has(id)) return
          isConnected = true
          // Completion comes last, since XMLHttpRequest stops listening once it has been told.
          emit('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url])
          emit('didReceiveNetworkData', [id, Buffer.concat(chunks).toString()])
          complete(id, null)
        })
      })
      open.set(id, sent)
      sent.on('error', ({ message }) => {
        if (open.get(id) !== sent) return
        isConnected = false
        if (isUsedAgain && mayLeaveAgain(method)) send()
        else complete(id, message)
      })
      // Node only reports a timeout and lets the request run on; completing it also destroys it.
      sent.on('timeout', () => complete(id, 'timeout', true))
      sent.end(data.formData ? toFormBody(data.formData) : data.string)
    }
    send()
  }

  const sendForAndroid = (
    ...[method, url, id, headers, body, _type, _isIncremental, timeout, withCredentials]: [
      string,
      string,
      number,
      HeaderList,
      Body<HeaderList>,
      string,
      boolean,
      number,
      boolean,
    ]
  ) => {
    // Lists of pairs become records here, for each part and for the request itself, as the common
    // start expects them.
    const formData = body.formData?.map((part) => ({ ...part, headers: Object.fromEntries(part.headers) }))
    const data = { ...body, formData }
    start(id, { method, url, headers: Object.fromEntries(headers), data, timeout, withCredentials })
  }
  let lastId = 0
  /** An iPhone numbers the requests itself, and tells the number only in a later turn. */
  const sendForIPhone = (query: Query, tell: (id: number) => void) =>
    later(() => {
      lastId += 1
      // The number is told before the request starts, so no event can name one that the app
      // doesn't know yet.
      tell(lastId)
      start(lastId, query)
    })

  const sendRequest = phone.system === 'ios' ? sendForIPhone : sendForAndroid
  fakeNativeModule('Networking', { sendRequest, abortRequest })
  // Aborting tells the app nothing, so an ended app's requests can't reach the next start.
  onProcessEnd(() => [...open.keys()].forEach(abortRequest))
  Object.assign(globalThis, {
    XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
    FormData: require('react-native/Libraries/Network/FormData').default,
    navigator: { product: 'ReactNative' },
  })
}

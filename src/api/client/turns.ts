import { deviceInfo } from '@/device'
import { StoreService, session, wait } from '@/services'
import type { ApiResponse, RequestConfig } from '../ApiResponse'

interface Waiting {
  batch: number
  leave: () => void
}

const openLine = () => ({ underWay: 0, waiting: [] as Waiting[] })

let line = openLine()

// The next client's loads don't wait for those of the last one.
session.onEnd(() => {
  const { waiting } = line
  line = openLine()
  for (const { leave } of waiting) leave()
})

/** The same for all loads of one refresh or page, which are asked for in one go. */
let batch = 0
let isBatchOpen = false

const getBatch = () => {
  if (!isBatchOpen) {
    batch += 1
    isBatchOpen = true
    wait(0).then(() => {
      isBatchOpen = false
    })
  }
  return batch
}

/**
 * How many loads may be under way. What is sent while all connections are taken waits there, and nothing can overtake
 * it. So one stays free for what the client decides, once they see more than the loading screen.
 */
const getMost = () => {
  const { bridge } = StoreService
  const store = StoreService.getStore()
  const isInUse = store && bridge?.getDataLoadedStatus(store.getState())
  return deviceInfo.connections - (isInUse ? 1 : 0)
}

/** Whether any load hasn't been sent yet. */
export const areLoadsWaiting = () => line.waiting.length > 0

const takeNext = (waiting: Waiting[]) => {
  const latest = waiting.at(-1)?.batch
  const [next] = waiting.splice(
    waiting.findIndex((each) => each.batch === latest),
    1,
  )
  return next
}

/** In place of an answer whose client has signed out. With a 401 no check shows a toast. */
export const unwanted = (config: RequestConfig): ApiResponse<never> => ({
  ok: false,
  status: 401,
  problem: 'CLIENT_ERROR',
  headers: {},
  config,
})

/**
 * Sends a load when its turn has come. A refresh of all data asks for some seventy, of which a few are on their way at
 * a time. What was asked for last goes first: the client is waiting for that. Once they have signed out, nothing that
 * still waits is sent, least of all in the name of the next one.
 */
export const sendInTurn = async <T>(
  config: RequestConfig,
  send: () => Promise<ApiResponse<T>>,
): Promise<ApiResponse<T>> => {
  const isSignedOut = session.watch()
  const own = line
  const asked = getBatch()
  if (own.underWay >= getMost()) await new Promise<void>((leave) => own.waiting.push({ batch: asked, leave }))
  else own.underWay += 1
  if (isSignedOut()) return unwanted(config)
  return send().finally(() => {
    // Whoever is next takes over the turn.
    const next = own.underWay <= getMost() ? takeNext(own.waiting) : undefined
    if (next) next.leave()
    else own.underWay -= 1
  })
}

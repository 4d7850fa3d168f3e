/*
 * Checks `runOnceIO` and `settleIO` against a small fake platform kept in module variables: `made`
 * holds the amounts carried out, while `canLook` and `listedFrom` decide what `look` can see of
 * them. A press builds a call that may or may not add to `made`, answers with a chosen status and
 * goes through a freshly rendered `useIO`. The tests then compare the outcome with `made`, the
 * runs of `onMade`, the toasts and the note left in the store. Calling `start` again within a test
 * stands for a restart, because the new store reads what the former one wrote to the disk.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse, IOResult } from '@/api'
import { NotificationService, StoreService, wait } from '@/services'
import type { AppStore } from '@/store'
import { createStore, getUnsettledChange } from '@/store'
import { later, withStore } from '@/testing'
import type { Change } from './changeNote'
import { useIO } from './useIO'

interface Asked {
  amount: string
}

/** What the platform has carried out. */
let made: string[]
/**
 * When false, `look` answers with an error: nobody can tell. That differs from a look that works
 * and finds nothing, which gives an undefined result.
 */
let canLook: boolean
/** Milliseconds after which a look finds what was made, and the time from which it does. */
let lag: number
/**
 * One time for all amounts, moved on by each change that `press` carries out. Amounts that a test
 * pushes into `made` itself leave it alone, so they show at once unless an earlier press still
 * holds it back.
 */
let listedFrom: number
let store: AppStore

const showError = jest.spyOn(NotificationService, 'showError')
const onMade = jest.fn()
const look = jest.fn(
  async ({ asked }: { asked: Asked }): Promise<IOResult<string | undefined>> =>
    canLook
      ? { result: made.find((amount) => Date.now() >= listedFrom && amount === asked.amount) }
      : { error: { code: 'empty_data' } },
)
const payment: Change<Asked, string> = { kind: 'payment', subject: 12, look, onMade }

const flushes: (() => Promise<void>)[] = []

const start = async () => {
  const started = await createStore()
  store = started.store
  flushes.push(started.flush)
  StoreService.setStore(store)
}

beforeEach(async () => {
  // The store is created before the reset, so that the reset applies to it and drops a note left
  // on the disk by the test before.
  await start()
  StoreService.reset()
  made = []
  canLook = true
  lag = listedFrom = 0
  for (const spy of [showError, onMade, look]) spy.mockClear()
})
afterEach(async () => {
  jest.useRealTimers()
  // Else a store's waiting write would take the note off the disk of a later test.
  for (const flush of flushes.splice(0)) await flush()
})

interface Try {
  amount?: string
  /** 0: no answer. */
  status?: number
  /**
   * By default only a status of 200 carries the change out. Set to true with another status, it
   * gives a change that was made but whose answer got lost.
   */
  carryOut?: boolean
  subject?: number
  earlier?: 'isAmended' | 'isSettled'
  staysOpen?: boolean
  onCall?: () => unknown
}

/**
 * Each call renders another hook on the current store, so two of them act as two screens, and one
 * drawn after `start` uses the restarted store.
 */
const draw = () => renderHook(() => useIO(), { wrapper: withStore(store) }).result.current

const press = (io: ReturnType<typeof useIO>, { amount = '50', status = 200, onCall, ...rest }: Try = {}) => {
  const { carryOut = status === 200, ...options } = rest
  const call = async (): Promise<ApiResponse<string>> => {
    // Awaited before anything is carried out, so a wait in `onCall` delays both the change and the
    // moment from which it is listed.
    await onCall?.()
    if (carryOut) {
      made.push(amount)
      listedFrom = Date.now() + lag
    }
    return {
      ok: status === 200,
      status: status || undefined,
      data: amount,
      headers: {},
      config: { method: 'post', headers: {} },
    }
  }
  // The options come last, so that a `subject` given by a test replaces the 12 of `payment`.
  return io.runOnceIO(call, { ...payment, asked: { amount }, ...options })
}

const pay = (fields?: Try) => {
  const io = draw()
  return act(() => press(io, fields))
}
const settle = () => {
  const io = draw()
  return act(() => io.settleIO(payment))
}
const isNoted = () => getUnsettledChange(store.getState(), payment) !== null

/** The payment was carried out, and nothing tells. */
const payInTheDark = async () => {
  canLook = false
  expect((await pay({ status: 0, carryOut: true })).error?.meta?.isUnsettled).toBe(true)
}

test.each<[string, Try, { isMade: boolean; looks: number; staysNoted: boolean }]>([
  ['accepted', {}, { isMade: true, looks: 0, staysNoted: false }],
  ['refused', { status: 400 }, { isMade: false, looks: 0, staysNoted: false }],
  ['made without an answer', { status: 0, carryOut: true }, { isMade: true, looks: 1, staysNoted: false }],
  ['turned away by a proxy', { status: 403 }, { isMade: false, looks: 0, staysNoted: false }],
  [
    'sent with a token that can’t be renewed',
    { status: 401 },
    { isMade: false, looks: 0, staysNoted: false },
  ],
  [
    'made behind a failing gateway',
    { status: 504, carryOut: true },
    { isMade: true, looks: 1, staysNoted: false },
  ],
  ['lost, or slow', { status: 0 }, { isMade: false, looks: 1, staysNoted: true }],
])('a change that is %s', async (_, fields, { isMade, looks, staysNoted }) => {
  const { result, error } = await pay(fields)
  expect(result).toBe(isMade ? '50' : undefined)
  // This holds for the lost change too: its look did answer, only without finding anything. Just a
  // look that fails puts `isUnsettled` on the error.
  expect(error?.meta?.isUnsettled).toBeUndefined()
  expect(onMade.mock.calls).toEqual(isMade ? [[{ amount: '50' }, '50']] : [])
  expect(showError).toHaveBeenCalledTimes(isMade ? 0 : 1)
  expect(look).toHaveBeenCalledTimes(looks)
  expect(isNoted()).toBe(staysNoted)
})

test('the note is on the disk before the change leaves', async () => {
  let restarted: AppStore | undefined
  await pay({
    onCall: async () => {
      // Reads the disk while the call is still running. The note is there only because `send`
      // waits for the write before it calls.
      restarted = (await createStore()).store
    },
  })
  expect(getUnsettledChange(restarted!.getState(), payment)).toMatchObject({ asked: { amount: '50' } })
})

test('nothing is sent while nobody can tell, also after a restart; then it is told once', async () => {
  await payInTheDark()
  await start()
  expect((await pay()).error?.meta?.isUnsettled).toBe(true)
  // One toast for the lost answer, and one for the look that failed before the second press could
  // send.
  expect(showError).toHaveBeenCalledTimes(2)
  canLook = true
  expect(await pay()).toEqual({ result: '50' })
  expect(await settle()).toEqual({ result: undefined })
  expect(made).toEqual(['50'])
  expect(onMade).toHaveBeenCalledTimes(1)
})

test('a look that throws tells nothing', async () => {
  look.mockRejectedValueOnce(new TypeError('Not a list'))
  expect((await pay({ status: 0, carryOut: true })).error?.meta?.isUnsettled).toBe(true)
  // The look that threw left the note in place, so this later one still finds the payment.
  const made = { asked: { amount: '50' }, result: '50', isLongAgo: false, isFound: true }
  expect(await settle()).toEqual({ result: made })
})

test.each([
  [undefined, 'earlier_change', ['50']],
  ['isAmended' as const, undefined, ['50', '70']],
])('another sum isn’t taken for the one that was made (earlier: %s)', async (earlier, code, sums) => {
  await payInTheDark()
  canLook = true
  // The look finds 50 while 70 is asked for. By default that ends the press unsent; with
  // "isAmended" 70 is sent after 50 has been told.
  expect((await pay({ amount: '70', earlier })).error?.code).toBe(code)
  expect(made).toEqual(sums)
  expect(onMade.mock.calls.map(([, amount]) => amount)).toEqual(sums)
})

test.each<[string, Try]>([
  ['of another subject', { subject: 14 }],
  ['that does no harm twice', { earlier: 'isSettled' }],
])('an unsettled change doesn’t hold up one %s', async (_, fields) => {
  // `canLook` stays false from here on, so a press that began with a look at this payment would
  // end in an error.
  await payInTheDark()
  expect(await pay(fields)).toEqual({ result: '50' })
  expect(made).toHaveLength(2)
})

test.each([200, 0])('a second press shares the fate of the first (status %s)', async (status) => {
  const [first, second, onCall] = [draw(), draw(), jest.fn()]
  // Both presses queue up under the same kind and subject. The second would get a 200 if it were
  // sent, so sharing the error of a first press with status 0 shows that it wasn't.
  const [one, other] = await act(() =>
    Promise.all([press(first, { status, onCall }), press(second, { onCall })]),
  )
  expect(other).toEqual(one)
  expect(onCall).toHaveBeenCalledTimes(1)
})

test('a second try that is refused because the first has just got through is a success', async () => {
  await pay({ status: 0 })
  // The look before sending finds nothing, so the second try leaves. `onCall` then lets the first
  // one through just before the 400, and only a further look can tell that the payment exists.
  expect(await later(10, () => pay({ status: 400, onCall: () => made.push('50') }))).toEqual({ result: '50' })
})

test('a change that still isn’t there after minutes is given up, but not while nobody can look', async () => {
  await pay({ status: 0 })
  // Six minutes are more than the five for which a missing change is still expected. A look that
  // fails must keep the note all the same; only one that works and finds nothing may end it.
  jest.useFakeTimers({ now: Date.now() + 6 * 60_000, advanceTimers: true })
  canLook = false
  await settle()
  expect(isNoted()).toBe(true)
  canLook = true
  await settle()
  expect(isNoted()).toBe(false)
})

test.each<[string, Try]>([
  ['the same is refused', { status: 429 }],
  ['another sum is refused', { amount: '70', status: 400 }],
  ['another sum is lost', { amount: '70', status: 0 }],
])('a slow change isn’t made twice after %s meanwhile', async (_, meanwhile) => {
  await pay({ status: 0 })
  await later(10, () => pay(meanwhile))
  // Only now does the first payment get through. Its note must have outlived the second press and
  // the restart, or the last press would send 50 again.
  made.push('50')
  await start()
  expect(await later(20, pay)).toEqual({ result: '50' })
  expect(made).toEqual(['50'])
  expect(onMade).toHaveBeenCalledTimes(1)
})

test('of two slow changes each is told', async () => {
  await pay({ status: 0 })
  await later(10, () => pay({ amount: '70', status: 0 }))
  // The older one has to be found first. The notes are 70, 50: finding 50 keeps 70, whereas
  // finding 70 would end both, as a made change also ends the tries before it.
  for (const amount of ['50', '70']) {
    made.push(amount)
    expect((await settle()).result?.asked).toEqual({ amount })
  }
  expect(isNoted()).toBe(false)
})

test('last week’s change isn’t passed off as today’s of the same sum', async () => {
  await payInTheDark()
  jest.useFakeTimers({ now: Date.now() + 7 * 24 * 60 * 60_000, advanceTimers: true })
  canLook = true
  // The look finds the 50, but it was sent more than an hour ago, so it is reported as an earlier
  // change. That also ends the note, and the next press sends a new payment.
  expect((await pay()).error?.code).toBe('earlier_change')
  expect(await pay()).toEqual({ result: '50' })
  expect(made).toEqual(['50', '50'])
})

describe('while the platform’s lists show a payment some seconds late', () => {
  /** Presses, and tells how that has ended, and whether the client had to wait. */
  const payInTime = (fields?: Try, onWait?: () => void) => {
    const io = draw()
    const pressedAt = Date.now()
    return act(async () => {
      let isOver = false
      // The press may be waiting on a fake timer, so awaiting it directly would never end. This
      // flag lets the loop below move the clock until the press is over.
      const pressed = press(io, fields).finally(() => {
        isOver = true
      })
      await jest.advanceTimersByTimeAsync(500)
      onWait?.()
      while (!isOver) await jest.advanceTimersByTimeAsync(500)
      // A press that doesn't wait ends within the first step of 500 ms, well below this limit;
      // waiting for the lists takes several seconds.
      return { ...(await pressed), hasWaited: Date.now() - pressedAt > 1000 }
    })
  }

  beforeEach(() => {
    jest.useFakeTimers()
    // Shorter than the 10 seconds that a retry allows after a lost answer, so the look after that
    // wait finds the payment.
    lag = 3000
  })

  test('a second press gives them time, however often the answer is lost', async () => {
    expect(await payInTime({ status: 0 })).toMatchObject({ error: {}, hasWaited: false })
    expect(await payInTime({ status: 0, carryOut: true })).toMatchObject({ error: {}, hasWaited: true })
    // This press sends nothing: its first look comes before the 3 seconds are over, and the one
    // after the wait finds the payment of the second press. With the note ended, the fourth press
    // sends a new one.
    expect(await payInTime()).toMatchObject({ result: '50', hasWaited: true })
    expect(await payInTime()).toMatchObject({ result: '50', hasWaited: false })
    expect(made).toEqual(['50', '50'])
  })

  test('they get it from when the answer was lost: the platform may have been slow', async () => {
    // The answer is lost 20 seconds after sending. Counted from the sending, the 10 seconds would
    // already be over, and the next press would send again before the list shows the payment at 23
    // seconds.
    await payInTime({ status: 0, carryOut: true, onCall: () => wait(20_000) })
    expect(await payInTime()).toMatchObject({ result: '50', hasWaited: true })
    expect(made).toEqual(['50'])
  })

  test.each([
    ['hours away from the app', () => jest.setSystemTime(Date.now() + 60 * 60_000)],
    ['a sign-out', () => StoreService.reset()],
  ])('nothing is sent after %s', async (_, onWait) => {
    await payInTime({ status: 0 })
    // `onWait` runs 500 ms into the press, while it waits between its two looks. Setting the clock
    // fires no timers, so the wait ends normally and the press then finds itself too old.
    expect(await payInTime({}, onWait)).toHaveProperty('error')
    expect(made).toEqual([])
    expect(await payInTime()).toMatchObject({ result: '50', hasWaited: false })
  })

  test('nobody waits for what was answered', async () => {
    // An accepted change that stays open is noted without a time of loss, so the next press looks
    // once and goes on without a pause.
    await payInTime({ staysOpen: true })
    expect(await payInTime({ amount: '70' })).toMatchObject({ result: '70', hasWaited: false })
  })
})

test('the note goes with its client', async () => {
  await payInTheDark()
  StoreService.reset()
  expect(isNoted()).toBe(false)
})

/*
 * Runs the queue on fake timers, covering its order, the limit on an animation that never ends,
 * and work that throws.
 */
import { log } from '@/device'
import { afterInteractions, startInteraction } from './interactions'

beforeEach(() => jest.useFakeTimers())

test('work waits for all that moves, then runs in the order asked for', () => {
  const done: string[] = []
  const endScreen = startInteraction()
  const endSheet = startInteraction()
  afterInteractions(() => done.push('first'))
  afterInteractions(() => done.push('second'))

  // Lets the zero-delay timers of both requests fire while two interactions are running, yet stays
  // below the 1000 ms limit that would end them.
  jest.advanceTimersByTime(300)
  endScreen()
  // Ending twice must count once: a second decrement would bring the count to zero while the sheet
  // still moves.
  endScreen()
  expect(done).toEqual([])
  endSheet()
  expect(done).toEqual(['first', 'second'])
})

test('an animation whose end never comes holds nothing for ever, nor does work that fails', () => {
  const done: string[] = []
  startInteraction()
  afterInteractions(() => {
    throw new Error('no screen')
  })
  afterInteractions(() => done.push('next'))

  // At 1000 ms the limit ends the interaction. The first job throws, which is logged, and the loop
  // goes on to the next.
  jest.advanceTimersByTime(1000)
  expect(done).toEqual(['next'])
  expect(log.entries.at(-1)).toMatchObject({ name: 'exception', data: { message: 'Error: no screen' } })
})

test('nothing runs at once, even while nothing moves', () => {
  const run = jest.fn()
  afterInteractions(run)
  expect(run).not.toHaveBeenCalled()
  jest.runAllTimers()
  expect(run).toHaveBeenCalledTimes(1)
})

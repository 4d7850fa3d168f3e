/*
 * Checks how messages take turns on the screen when failed requests meet news that is still being
 * read. Each test starts with a success message just shown on a fake clock, and moves that clock
 * by `readingTime`, or by one millisecond less, to see which text stands.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { checkIOResponse, checkResponse } from '@/api'
import { NotificationService, readingTime, session } from '@/services'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { NotificationContainer } from './NotificationContainer'

jest.mock('../push/usePushNotifications', () => ({ usePushNotifications: () => {} }))
/**
 * Jest lets a hoisted mock factory refer to an outer variable only if its name begins with `mock`.
 * It is read when a banner is drawn, by which time it has been assigned.
 */
const mockText = Text
jest.mock('./MessageBanner', () => ({
  MessageBanner: ({ message }: { message: string }) =>
    require('react').createElement(mockText, null, message),
}))

const failed = (method: string) => ({
  ok: false,
  status: 500,
  data: {},
  headers: {},
  config: { method, url: '/portfolios/12/', headers: {} },
})
const news = 'Cash has been moved'
/**
 * The async form also lets promises settle between timers, and `act` applies the renders they
 * cause.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(async () => {
  const { store } = await createStore()
  // Comes before the render and the first message, so that their timers run on the fake clock.
  jest.useFakeTimers()
  render(<NotificationContainer>{null}</NotificationContainer>, { wrapper: withStore(store) })
  act(() => NotificationService.showSuccess(news))
})
afterEach(async () => {
  await pass(readingTime)
  jest.useRealTimers()
})

test.each([
  ['Something went wrong', checkIOResponse],
  ['Something wrong', checkResponse],
])('a load that fails says "%s" only when the news of a change has been read', async (text, check) => {
  act(() => void check(failed('get')))
  await pass(readingTime - 1)
  expect(screen.queryByText(news)).not.toBeNull()
  await pass(1)
  expect(screen.queryByText(text)).not.toBeNull()
})

test('a change that fails says so at once', () => {
  act(() => void checkIOResponse(failed('post')))
  expect(screen.queryByText('Something went wrong')).not.toBeNull()
})

test('a load that has waited leaves the refusal of the next change its time', async () => {
  checkIOResponse(failed('get'))
  await pass(readingTime - 1)
  // The failed load was due one millisecond from now. The refusal must push it back, and still
  // stand `readingTime - 1` later.
  act(() => NotificationService.showError('Not enough cash'))
  await pass(readingTime - 1)
  expect(screen.queryByText('Not enough cash')).not.toBeNull()
})

test('a load that fails leaves a refusal its time too, and doesn’t repeat it', async () => {
  // Uses up the time of the news from `beforeEach`, so that the refusal is the only message being
  // read.
  await pass(readingTime)
  const showError = jest.spyOn(NotificationService, 'showError')
  act(() => NotificationService.showError('Not enough cash'))
  act(() => void checkIOResponse(failed('get')))
  await pass(readingTime - 1)
  expect(screen.queryByText('Not enough cash')).not.toBeNull()
  await pass(1)
  expect(screen.queryByText('Something went wrong')).not.toBeNull()

  act(() => NotificationService.showError('Something went wrong'))
  act(() => void checkIOResponse(failed('get')))
  await pass(readingTime)
  // The three calls are the refusal, the first load's failure and the direct call with the same
  // text. The second load adds none.
  expect(showError).toHaveBeenCalledTimes(3)
})

test('a load that fails doesn’t wipe out that an earlier try has got through', async () => {
  await pass(readingTime)
  act(() => NotificationService.showInfo('Your earlier portfolio has been created'))
  act(() => void checkIOResponse(failed('get')))
  await pass(readingTime - 1)
  expect(screen.queryByText('Your earlier portfolio has been created')).not.toBeNull()
})

test('who has signed out meanwhile hears nothing of the load', async () => {
  checkIOResponse(failed('get'))
  // The failure is still waiting behind the news when the session ends.
  session.end()
  await pass(readingTime)
  expect(screen.queryByText('Something went wrong')).toBeNull()
})

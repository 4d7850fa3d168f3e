/*
 * Checks what `openSigningForm` answers on iOS, where the promise of an open page stays pending
 * and a refusal settles it.
 */
import { Platform } from 'react-native'
import { browser } from '@/device'
import { openSigningForm } from './signingForm'

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ['a page that stays open has opened', new Promise<boolean>(() => {}), true],
  ['a refused address has not', Promise.resolve(false), false],
])('on iOS %s', async (_, answer, isOpen) => {
  // Must come before the form is opened, or its timer would be a real one that the test can't
  // advance.
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest.spyOn(browser, 'open').mockReturnValue(answer)
  const opening = openSigningForm('https://forms.example/1', jest.fn())
  // Outlasts the 500 ms refusal time, so the timer answers true for the pending page. A promise
  // already settled with false wins the race before that.
  await jest.advanceTimersByTimeAsync(1000)
  expect(await opening).toBe(isOpen)
})

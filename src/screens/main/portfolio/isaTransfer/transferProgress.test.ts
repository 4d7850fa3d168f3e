/*
 * Checks where a transfer stands for several runs of step states, and how provider names are
 * shortened around their limit.
 */
import type { ISATransfer } from '@/api'
import { getTransferProgress, truncateProviderName } from './transferProgress'

/**
 * 'DONE TO_DO' makes two steps, the last of them named 'Completion' unless told otherwise. Only
 * the fields that the progress depends on are filled in, hence the cast.
 */
const aTransfer = (states: string, lastName = 'Completion') =>
  ({
    steps: (states.match(/\w+/g) ?? []).map((state, index, all) => ({
      state,
      short_name: index === all.length - 1 ? lastName : 'A step',
    })),
  }) as ISATransfer

test.each([
  ['TO_DO TO_DO', undefined, { currentStepIndex: 0, isAllDone: false }],
  ['DONE DONE TO_DO TO_DO', undefined, { currentStepIndex: 1, isAllDone: false, isCompleted: false }],
  ['DONE ERROR TO_DO', undefined, { currentStepIndex: 1, isError: true }],
  ['DONE ERROR', undefined, { currentStepIndex: 1, isError: true, isCompleted: false }],
  ['DONE DONE', undefined, { currentStepIndex: 1, isAllDone: true, isCompleted: true }],
  ['DONE DONE', 'Checks', { isAllDone: true, isCompleted: false }],
])('%s (%s) stands at %j', (states, lastName, progress) => {
  expect(getTransferProgress(aTransfer(states, lastName))).toMatchObject(progress)
})

// A name of 22 characters stays whole; one of 23 becomes 19 and three dots, 22 in all. The
// accented letters and emoji make sure that characters are counted as a reader sees them, not by
// code units.
test.each([
  ['a'.repeat(22), 'a'.repeat(22)],
  ['a'.repeat(23), `${'a'.repeat(19)}...`],
  ['e\u0301'.repeat(22), 'e\u0301'.repeat(22)],
  ['🏦'.repeat(23), `${'🏦'.repeat(19)}...`],
  [null, ''],
])('the provider %s reads %s', (name, shown) => {
  expect(truncateProviderName(name)).toBe(shown)
})

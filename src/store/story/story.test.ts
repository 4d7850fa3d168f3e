/*
 * Runs the collection story loader against a store with a mocked service, then reads the result
 * through getStories. It covers the way from the service's records to the app's stories, and an
 * answer that has none.
 */
import type { Story as ContentStory } from '@/api'
import { ContentApi } from '@/api'
import { aStory } from '@/testing'
import { createStore } from '../createStore'
import { fetchCollectionStoriesIO } from './loaders'
import { getStories } from './selectors'

/**
 * Must be called before load, which dispatches the request at once.
 */
const answerWith = (data: unknown) =>
  jest.spyOn(ContentApi, 'fetchCollectionStories').mockResolvedValue({
    ok: true,
    status: 200,
    data: data as { data?: ContentStory[] },
    headers: {},
    config: { url: 'security-collectionsstories/', headers: {} },
  })

/**
 * Makes a new store each time, so stories kept by one test can't show up in another.
 */
const load = async () => {
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  const answer = await store.dispatch(fetchCollectionStoriesIO())
  return { answer, state: store.getState() }
}

test('keeps the stories of ETF collections, found by their collection', async () => {
  const step = {
    header: 'One fund',
    text: 'Many companies',
    image: { url: 'step.svg' },
    // The service has no picture here, whatever its description says.
    backgroundImage: null as never,
    bottomImage: { url: 'bottom.svg' },
    actionButtonText: null,
    actionButtonUrl: null,
  }
  answerWith({
    data: [aStory({ id: 3, group: 'collection-popular-etfs', steps: [step] }), aStory({ id: 4 })],
  })

  const { answer, state } = await load()

  const filter = { group: 'collection-popular-etfs' }
  const stories = getStories(state, 'collection', filter)
  // Nulls have become undefined, which toEqual treats as absent, so the step has no
  // backgroundImage or button here.
  expect(stories).toEqual([
    {
      id: 3,
      text: 'How ETFs work',
      group: 'collection-popular-etfs',
      image: 'https://example.com/story.svg',
      steps: [{ header: 'One fund', text: 'Many companies', image: 'step.svg', bottomImage: 'bottom.svg' }],
    },
  ])
  // The selector compares filters as JSON text, so a copy with the same content gives the very
  // same array, not just an equal one.
  expect(getStories(state, 'collection', { ...filter })).toBe(stories)
  expect(getStories(state, 'collection')).toEqual(answer.result)
  expect(getStories(state, 'portfolio')).toEqual([])
})

// Without a data field toStories gives undefined, which the loader reports as an error instead of
// storing an empty list.
test('an answer without stories is a failure and stores nothing', async () => {
  answerWith({ meta: {} })
  const { answer, state } = await load()
  expect(answer).toEqual({ error: { code: 'empty_response' } })
  expect(getStories(state, 'collection')).toEqual([])
})

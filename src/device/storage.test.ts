import { storage } from './storage'

test('a write ends by itself: Safari keeps a page that is left in the middle of one, and the next page would wait for it', async () => {
  await storage.write({ kept: 'old', given: 'up' })
  await storage.write({ kept: 'new', given: null })
  expect(await storage.readAll()).toEqual({ kept: 'new' })
})

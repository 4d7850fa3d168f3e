/**
 * Checks that fetching a picked document ends in each case: with a written file, with nothing
 * after signing out, or with an error. The mocked file system reads through `mockRead`, which each
 * row replaces, and writes into `mockFiles`, cleared before each test.
 */
const mockFiles = new Map<string, Uint8Array>()
let mockRead: () => Promise<Uint8Array>

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  Directory: class {
    uri: string
    constructor(...parts: string[]) {
      this.uri = parts.join('/')
    }
    create() {}
  },
  File: class {
    uri: string
    constructor(folder: string | { uri: string }, name?: string) {
      this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`
    }
    bytes() {
      return mockRead()
    }
    write(content: Uint8Array) {
      mockFiles.set(this.uri, content)
    }
  },
}))

const { pickers } = require('./pickers.ts') as typeof import('./pickers')

beforeEach(() => {
  jest.useFakeTimers()
  mockFiles.clear()
})
afterEach(() => jest.useRealTimers())

const pdf = new Uint8Array([37, 80, 68, 70])

test.each<[string, typeof mockRead, boolean, string | undefined, number]>([
  ['a document of a drive on the net', async () => pdf, false, '.pdf', 1],
  ['one whose client has signed out', async () => pdf, true, undefined, 0],
  ['one that its app hands over empty', async () => new Uint8Array(), false, 'The document is empty', 0],
  ['one that its app never hands over', () => new Promise(() => {}), false, 'The document never came', 0],
])('%s reaches the phone, or the client can go on', async (_, read, isSignedOut, end, count) => {
  mockRead = read
  const fetching = pickers.fetchPdf('content://drive/document/7', () => isSignedOut)
  // Both outcomes become one value to compare, and the handlers are attached before time moves on,
  // so a rejection doesn't go unhandled.
  const ended = fetching.then(
    (uri) => uri?.slice(-4),
    (error: Error) => error.message,
  )
  // Two minutes must be enough for the wait on a read that never settles to give up.
  await jest.advanceTimersByTimeAsync(120_000)
  expect(await ended).toBe(end)
  expect([...mockFiles.values()]).toEqual(Array(count).fill(pdf))
  // A fetch that has ended must not leave a timer behind.
  expect(jest.getTimerCount()).toBe(0)
})

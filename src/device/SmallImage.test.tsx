import { act, render } from '@testing-library/react-native'
import { caches, SmallImage } from '.'

const logo = 'https://pictures.example.com/northlight.svg'
const copy = `data:image/svg+xml;base64,${btoa('<svg/>')}`

const anAnswer = ({ ok = true, type = 'image/svg+xml', size = 6 } = {}) => ({
  ok,
  blob: async () => ({ type, size, arrayBuffer: async () => new TextEncoder().encode('<svg/>').buffer }),
})

const fetchPicture = jest.fn()

/** Draws a new row, lets its picture load, and returns the address that the browser was given. */
const showRow = async (uri = logo) => {
  const { root } = render(<SmallImage uri={uri} label="" size={36} onLoad={() => {}} onError={() => {}} />)
  const { src, onLoad } = root.props
  await act(async () => onLoad())
  return src
}

const showRows = async (count: number) => {
  const sources: string[] = []
  while (sources.length < count) sources.push(await showRow())
  return sources
}

beforeEach(async () => {
  await caches.clear()
  globalThis.fetch = fetchPicture.mockReset().mockResolvedValue(anAnswer())
})

test('a picture that shows again is copied once for all later rows', async () => {
  await showRow()
  expect(fetchPicture).not.toHaveBeenCalled()
  expect(await showRows(3)).toEqual([logo, copy, copy])
  expect(fetchPicture.mock.calls).toEqual([[logo]])
})

test.each([
  ['its server lets no page read it', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['the answer is a refusal', async () => anAnswer({ ok: false })],
  ['the answer is a page', async () => anAnswer({ type: 'text/html' })],
  ['it is large', async () => anAnswer({ size: 200_000 })],
])('rows keep to the address, and nobody asks again, when %s', async (_, answer) => {
  fetchPicture.mockImplementation(answer)
  expect(await showRows(4)).toEqual([logo, logo, logo, logo])
  expect(fetchPicture).toHaveBeenCalledTimes(1)
})

test('a hundred other pictures push a copy out', async () => {
  await showRows(2)
  for (let other = 0; other < 100; other++) await showRow(`${logo}?${other}`)
  expect(await showRow()).toBe(logo)
})

test('a logout leaves no copy, not even one that was still on its way', async () => {
  let arrive = (_: unknown) => {}
  fetchPicture.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
  await showRows(2)
  await caches.clear()
  await act(async () => arrive(anAnswer()))
  expect(await showRow()).toBe(logo)
})

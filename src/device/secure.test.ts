import { entries } from 'idb-keyval'
import { secure } from './secure'

const decode = (value: unknown) =>
  Object.values(value as object)
    .map((part) => new TextDecoder().decode(part as ArrayBuffer))
    .join()

test('values written at once can all be read, and none lies open', async () => {
  await Promise.all([secure.setItem('token', 'first secret'), secure.setItem('pin', '4711')])
  expect([await secure.getItem('token'), await secure.getItem('pin')]).toEqual(['first secret', '4711'])

  const records = await entries<string, unknown>()
  const values = records.filter(([name]) => name.startsWith('secure:'))
  expect(values).toHaveLength(2)
  expect(values.map(([, value]) => decode(value)).join()).not.toMatch(/secret|4711/)
  const [, key] = records.find(([name]) => name === 'secure-key') ?? []
  expect((key as CryptoKey).extractable).toBe(false)

  await secure.deleteItem('token')
  expect(await secure.getItem('token')).toBeNull()
})

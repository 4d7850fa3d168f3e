import { del, get, set } from 'idb-keyval'
import { openRecords } from './openRecords'
import type { SecureStorage } from './secure'

// The key can encrypt and decrypt but never leaves the browser, not even for this code.

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

const records = openRecords('secure', 'values')
const keyName = 'secure-key'
const algorithm = 'AES-GCM'

const makeKey = async () => {
  const key = await crypto.subtle.generateKey({ name: algorithm, length: 256 }, false, ['encrypt', 'decrypt'])
  await set(keyName, key, records)
  return key
}

let pendingKey: Promise<CryptoKey> | undefined

/** All calls share one promise, so that two first calls at the same time make one key. */
const getKey = () => {
  pendingKey ??= get<CryptoKey>(keyName, records).then((key) => key ?? makeKey())
  // A failure counts for this call only.
  pendingKey.catch(() => {
    pendingKey = undefined
  })
  return pendingKey
}

const toRecordName = (key: string) => `secure:${key}`

export const secure: SecureStorage = {
  getItem: async (key) => {
    const sealed = await get<Sealed>(toRecordName(key), records)
    if (!sealed) return null
    const data = await crypto.subtle.decrypt({ name: algorithm, iv: sealed.iv }, await getKey(), sealed.data)
    return new TextDecoder().decode(data)
  },
  setItem: async (key, value) => {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const data = await crypto.subtle.encrypt(
      { name: algorithm, iv },
      await getKey(),
      new TextEncoder().encode(value),
    )
    await set(toRecordName(key), { iv, data } satisfies Sealed, records)
  },
  deleteItem: (key) => del(toRecordName(key), records),
}

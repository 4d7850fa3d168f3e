import { clear, get, set } from 'idb-keyval'
import type { keptPhotos as phone } from './keptPhotos'
import { openRecords } from './openRecords'

const inPhotos = openRecords('brimvale-photos', 'photos')

/** A browser's camera gives the whole picture as a `data:` address. */
export const keptPhotos: typeof phone = {
  keep: async (uri) => {
    const address = `photo:${Date.now()}-${Math.random().toString(36).slice(2)}`
    await set(address, uri, inPhotos)
    return address
  },
  load: (address) => get<string>(address, inPhotos),
  clear: () => clear(inPhotos),
}

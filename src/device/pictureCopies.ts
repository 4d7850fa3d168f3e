// A browser fetches and parses a picture anew for each element, unless its server lets it be kept. All elements
// with the same `data:` address share one parsed picture. (With a `blob:` one a drawing's script could run as the
// app's own.)

const mostPictures = 100
const mostBytes = 50_000

/** By address, the one that loaded longest ago first. */
const pictures = new Map<string, { loads: number; copy?: string }>()

const fetchCopy = async (address: string) => {
  const answer = await fetch(address)
  const file = await answer.blob()
  if (!answer.ok || !file.type.startsWith('image/') || file.size > mostBytes) return undefined
  const bytes = new Uint8Array(await file.arrayBuffer())
  return `data:${file.type};base64,${btoa(String.fromCharCode(...bytes))}`
}

/** The browser's stand-in for a phone's cache of small pictures. */
export const pictureCopies = {
  find: (address: string) => pictures.get(address)?.copy,

  /** Copies a picture when it has loaded a second time. If that fails, the picture's own address stays in use. */
  noteLoad: async (address: string) => {
    const picture = pictures.get(address) ?? { loads: 0 }
    pictures.delete(address)
    pictures.set(address, picture)
    const [oldest = ''] = pictures.keys()
    if (pictures.size > mostPictures) pictures.delete(oldest)
    picture.loads += 1
    if (picture.loads === 2) picture.copy = await fetchCopy(address).catch(() => undefined)
  },

  clear: () => pictures.clear(),
}

import type { Call } from './http'
import { invalid } from './http'

const LARGEST = 10 * 1024 * 1024

/** Keeps the file of that multipart field and answers its address. */
export const keepUpload = ({ world, files }: Pick<Call, 'world' | 'files'>, field: string): string => {
  const file = files[field]
  const isReadable = file && /^(image\/|application\/pdf$)/.test(file.type)
  if (!isReadable || file.size === 0 || file.size > LARGEST) throw invalid(field)
  const [extension = 'bin'] = /[a-z0-9]+$/i.exec(file.filename) ?? []
  const name = `${world.nextId()}.${extension}`
  world.uploads.set(name, file)
  return `${world.origin}/assets/uploads/${name}`
}

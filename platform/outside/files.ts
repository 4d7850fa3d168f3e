import type { Call } from '../http'
import { notFound, route } from '../http'
import { draw } from './drawing'
import { makePDF } from './pdf'

const file = (content: BodyInit, type: string) => new Response(content, { headers: { 'Content-Type': type } })

const showPicture = ({ params }: Call) => {
  const { kind = '', name = '' } = params
  return file(draw(kind, name.replace(/\.[a-z]+$/, '')), 'image/svg+xml')
}

const showUpload = ({ world, params }: Call) => {
  const upload = world.uploads.get(params.name ?? '')
  if (!upload) throw notFound()
  return file(new Uint8Array(upload.bytes), upload.type)
}

const showDocument = ({ params }: Call) => {
  const [, name = '', extension] = /^(.+)\.(pdf|csv)$/.exec(params.name ?? '') ?? []
  if (!extension) throw notFound()
  if (extension === 'csv') return file('Date,Description,Credit,Debit\r\n', 'text/csv; charset=utf-8')
  return file(makePDF(name.replaceAll('-', ' ')), 'application/pdf')
}

const open = { base: 'root', open: true } as const

export const fileRoutes = [
  route('GET', '/assets/uploads/:name', showUpload, open),
  route('GET', '/assets/:kind/:name', showPicture, open),
  route('GET', '/documents/:name', showDocument, open),
]

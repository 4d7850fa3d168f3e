import type { Call } from '../http'
import { notFound, OUTSIDE_API, route } from '../http'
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

export const fileRoutes = [
  route('GET', '/assets/uploads/:name', showUpload, OUTSIDE_API),
  route('GET', '/assets/:kind/:name', showPicture, OUTSIDE_API),
  route('GET', '/documents/:name', showDocument, OUTSIDE_API),
]

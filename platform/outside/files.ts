/*
 * Serves pictures drawn from their names, uploads kept in the world, and documents that are either
 * a PDF made from the name or a stored CSV. One helper puts the content type on whatever goes out.
 */
import type { Call } from '../http'
import { notFound, OUTSIDE_API, route } from '../http'
import { csvAt } from '../profile/reportFile'
import { draw } from './drawing'
import { makePDF } from './pdf'

const file = (content: BodyInit, type: string) => new Response(content, { headers: { 'Content-Type': type } })

const showPicture = ({ params }: Call) => {
  const { kind = '', name = '' } = params
  // The ending is dropped before drawing, so anna.png and anna.jpg both give the SVG of "anna".
  const picture = file(draw(kind, name.replace(/\.[a-z]+$/, '')), 'image/svg+xml')
  // The same name always gives the same picture, and pages show many of them twice.
  picture.headers.set('Cache-Control', 'max-age=600')
  return picture
}

const showUpload = ({ world, params }: Call) => {
  const upload = world.uploads.get(params.name ?? '')
  if (!upload) throw notFound()
  return file(new Uint8Array(upload.bytes), upload.type)
}

const showDocument = ({ world, params }: Call) => {
  // Another ending matches nothing and leaves extension undefined; the full name then goes to the
  // CSV lookup.
  const [, name = '', extension] = /^(.+)\.(pdf|csv)$/.exec(params.name ?? '') ?? []
  if (extension === 'pdf') return file(makePDF(name.replaceAll('-', ' ')), 'application/pdf')
  const csv = csvAt(world, `documents/${params.name}`)
  if (csv === null) throw notFound()
  return file(csv, 'text/csv; charset=utf-8')
}

/**
 * Uploads come before the general route, whose :kind would match "uploads" as well.
 */
export const fileRoutes = [
  route('GET', '/assets/uploads/:name', showUpload, OUTSIDE_API),
  route('GET', '/assets/:kind/:name', showPicture, OUTSIDE_API),
  route('GET', '/documents/:name', showDocument, OUTSIDE_API),
]

import { readdirSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, relative, sep } from 'node:path'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
}

interface Options {
  folder: string
  port: number
  /** The platform that the served app talks to. */
  platform: string
}

/** Read once, so that a newer build takes nothing from under a running app. */
const readFiles = (folder: string) => {
  const files = new Map<string, Buffer>()
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue
    const path = join(entry.parentPath, entry.name)
    files.set(`/${relative(folder, path).split(sep).join('/')}`, readFileSync(path))
  }
  return files
}

/** Serves the browser build: its files, and the app itself for every other path, so that links work. */
export const serveApp = async ({ folder, port, platform }: Options) => {
  const files = readFiles(folder)
  const page = (files.get('/index.html') ?? '')
    .toString()
    .replace('<head>', `<head><meta name="platform" content="${platform}">`)
  const server = createServer((request, response) => {
    const path = new URL(request.url ?? '/', 'http://app').pathname
    const type = types[extname(path)]
    if (!type || path.endsWith('.html')) {
      response.writeHead(200, { 'Content-Type': types['.html'], 'Cache-Control': 'no-store' }).end(page)
      return
    }
    const file = files.get(path)
    // The names of the built files carry a hash.
    if (file)
      response
        .writeHead(200, { 'Content-Type': type, 'Cache-Control': 'public, max-age=31536000, immutable' })
        .end(file)
    else response.writeHead(404).end()
  })
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  const { port: actual } = server.address() as AddressInfo
  return {
    url: `http://localhost:${actual}`,
    stop: () =>
      new Promise<void>((resolve) => {
        server.closeAllConnections()
        server.close(() => resolve())
      }),
  }
}

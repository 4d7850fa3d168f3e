import { readFileSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'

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

/** Serves the browser build: its files, and the app itself for every other path, so that links work. */
export const serveApp = async ({ folder, port, platform }: Options) => {
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    `<head><meta name="platform" content="${platform}">`,
  )
  const server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname))
    const type = types[extname(path)]
    if (type && !path.endsWith('.html')) {
      try {
        const file = await readFile(join(folder, path))
        // The names of the built files carry a hash.
        response.writeHead(200, {
          'Content-Type': type,
          'Cache-Control': 'public, max-age=31536000, immutable',
        })
        response.end(file)
        return
      } catch {
        response.writeHead(404).end()
        return
      }
    }
    response.writeHead(200, { 'Content-Type': types['.html'], 'Cache-Control': 'no-store' })
    response.end(page)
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

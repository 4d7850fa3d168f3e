import type { IncomingHttpHeaders } from 'node:http'
import { request } from 'node:http'

interface Received {
  status: number
  headers: IncomingHttpHeaders
  text: string
}

/** One request over the network. The global `fetch` of our tests is the phone's, which has no sockets. */
export const send = (
  method: string,
  url: string,
  { headers, body }: { headers?: Record<string, string>; body?: string } = {},
) =>
  new Promise<Received>((resolve, reject) => {
    const outgoing = request(url, { method, headers }, (incoming) => {
      const chunks: Buffer[] = []
      incoming.on('data', (chunk: Buffer) => chunks.push(chunk))
      incoming.on('error', reject)
      incoming.on('end', () =>
        resolve({
          status: incoming.statusCode ?? 0,
          headers: incoming.headers,
          text: Buffer.concat(chunks).toString(),
        }),
      )
    })
    outgoing.on('error', reject)
    outgoing.end(body)
  })

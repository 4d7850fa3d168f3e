import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createAdaptorServer } from '@hono/node-server'
import { makeApp } from './app'
import { makeWorld } from './makeWorld'

export interface Platform {
  url: string
  port: number
  stop: () => Promise<void>
}

interface Wishes {
  /** 0 takes any free one. */
  port: number
  /** Where the app is served; links in mails and on pages lead there. */
  appUrl?: string
}

/** A phone on the cable gets here through `adb reverse`; nobody else on the network does. */
const HOST = '127.0.0.1'

/** Starts a local platform of its own, as the seeds have it. */
export const startPlatform = async ({
  port,
  appUrl = 'http://localhost:8080',
}: Wishes): Promise<Platform> => {
  let app: ReturnType<typeof makeApp>
  const server = createAdaptorServer({
    fetch: (request, env) => app.fetch(request, env),
    overrideGlobalObjects: false,
  }) as Server
  // On a busy machine an idle connection would be closed just as its client uses it again.
  server.keepAliveTimeout = 0
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, HOST, resolve)
  })
  const { port: takenPort } = server.address() as AddressInfo
  const url = `http://${HOST}:${takenPort}`
  app = makeApp(makeWorld({ origin: url, appUrl }))
  return {
    url,
    port: takenPort,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}

import type { StartedApp } from '@/testing'
import { startApp } from '@/testing'
import { ClientApi } from '../calls/ClientApi'
import { TokenService } from './TokenService'

let app: StartedApp
beforeAll(async () => {
  app = await startApp()
})
afterAll(() => app.stop())

test('x', async () => {
  console.log(await TokenService.login('anna@example.com', 'Password123'))
  console.log((await ClientApi.fetch()).data?.email)
  console.log((await app.takeRequests()).map((r) => [r.method, r.path, r.status]))
})

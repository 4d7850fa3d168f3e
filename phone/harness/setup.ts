import { resetPhone } from '../fakes/phone'
import { endApp } from './app'
import { failOnFaults } from './faults'
import { platform, startPlatform } from './platform'

const { now } = Date

// Every journey has its own platform and a new phone.
beforeEach(async () => {
  Date.now = now
  resetPhone()
  await startPlatform()
})

afterEach(async () => {
  await endApp()
  await platform.stop()
  failOnFaults()
})

import { resetPhone } from '../fakes/phone'
import { endApp } from './app'
import { failOnFaults } from './faults'
import { platform, startPlatform } from './platform'

const { now } = Date

// As for the browser journeys: a second try tells a race from a plain fault, and is named at the end of the run.
jest.retryTimes(1, { logErrorsBeforeRetry: true })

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

import { Alert, crash } from '@/device'

export const sendTestMessage = () => {
  try {
    crash.captureMessage('Test sentry exception', { fingerprint: ['test'] })
  } catch (error) {
    Alert.alert('Has an error on sending test sentry exception', JSON.stringify(error))
  }
}

/** Thrown where nothing catches it. */
export const sendTestException = () => {
  setTimeout(() => {
    throw new Error('Test sentry JS exception')
  })
}

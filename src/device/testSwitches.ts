import type { BiometricKind } from './biometrics'
import type { PushData } from './push'

/** What a browser can't do, a test can switch on: before the page loads, or while it runs. */
export interface TestSwitches {
  /** The enrolled kinds; none: the phone has no biometrics. */
  biometricKinds: BiometricKind[]
  /** How the next prompts end, such as "lockout" or "user_cancel"; absent: recognised. */
  biometricError?: string
  pushStatus: 'granted' | 'denied' | 'undetermined'
  /** The client's answer to the system's question, asked only while the status is "undetermined". */
  pushAnswer: 'granted' | 'denied'
  pushToken?: string
  /** The push whose tap started the app. */
  launchPush?: PushData
  /** The creation time of an over-the-air update on offer. */
  updateTime?: string
  hasScreenReader?: boolean
  /** The app store can ask for a rating. */
  hasStoreReview?: boolean
  /** A push arrives while the app runs. */
  receivePush: (data: PushData) => void
  /** The client taps a push. */
  tapPush: (data: PushData) => void
  /** A link reaches the running app; false while the app doesn't listen yet. */
  openLink: (url: string) => boolean
  /** The phone's back button. */
  pressBack: () => void
}

const nothing = () => {}

const page = globalThis as { __device?: Partial<TestSwitches> }

export const testSwitches: TestSwitches = Object.assign(
  {
    biometricKinds: [],
    pushStatus: 'denied',
    pushAnswer: 'denied',
    receivePush: nothing,
    tapPush: nothing,
    openLink: () => false,
    pressBack: nothing,
  } satisfies TestSwitches,
  page.__device,
)
page.__device = testSwitches

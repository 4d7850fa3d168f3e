import type { Database } from 'sql.js'
import { outside } from '../harness/outside'
import type { Intent } from './window'

type Permission = 'granted' | 'denied' | 'undetermined'

const createPhone = () => ({
  system: outside.system,

  // What outlives the app.
  secrets: new Map<string, string>(),
  databases: new Map<string, Database>(),
  files: new Map<string, Buffer>(),

  // What a journey may set.
  /** The outside services' keys in the build's settings. */
  keys: {} as Record<string, string>,
  hasFirebaseFile: false,
  hasFingerprint: false,
  /** Whoever holds the phone knows its own code, but has another finger. */
  isBorrowed: false,
  /** Nobody touches the sensor yet: the prompt for a finger stays open until the journey ends it. */
  isLeftToAsk: false,
  /** Android's key store no longer gives the key of the app's secrets. */
  refusesKey: false,
  /** Nothing more fits on the disk. */
  isFull: false,
  /** The camera starts only when the journey says so. */
  isCameraSlow: false,
  permissions: { camera: 'undetermined', push: 'denied' } as Record<'camera' | 'push', Permission>,
  /** What the client answers when asked for a permission. */
  allows: true,
  /** Whether the client leaves a picker without a choice. */
  cancelsPicker: false,

  // What a journey may look at.
  /** Addresses handed to the browser or to other apps. */
  opened: [] as string[],
  /** The web page that an iPhone shows over the app, whatever the app draws. */
  page: null as { close: (type: 'cancel' | 'dismiss') => void } | null,
  /** Lets the camera start that is still at it. */
  startCamera: undefined as (() => void) | undefined,
  /** The prompt for a finger that is still open. */
  prompt: null as { end: (result: { success: boolean; error?: string }) => void } | null,
  /** The ids of the pushes that have shown as a banner above the open app. */
  banners: [] as string[],
  clipboard: '',
  /** What the screen reader was asked to say. */
  announcements: [] as string[],
  /** The texts to which the screen reader was led. */
  focused: [] as string[],
  /** What native views were told, such as "scrollTo". */
  commands: [] as { name: string; values: unknown[] }[],
  /** The outside services that were started, each with its key or its app's name. */
  startedSdks: {} as Record<string, string>,
  /** What the client did, as it reached the outside services. */
  events: [] as { service: string; name: string; items?: unknown }[],
  /** The pages over which Customer.io was told to lay its messages, one after the other. */
  messagePages: [] as string[],
  /** The events that reached the native side of the crash reports. */
  crashReports: [] as object[],
  /** Back was left to Android, which closes the app. An iPhone never does that. */
  hasExited: false,

  // Between the steps and the fakes.
  state: 'active' as 'active' | 'inactive' | 'background',
  /** The intent that has opened the app's window first, and the one that it has now. */
  firstIntent: undefined as Intent | undefined,
  intent: {} as Intent,
  /** How often an update has started the app's code anew, in the same window. */
  restarts: 0,
  alerts: [] as { title: string; message?: string; press: (button: string) => void }[],
  calendars: [] as ((day: Date) => void)[],
  /** The next answer to each of these, such as "POST /portfolios/", waits until it is released. */
  heldAnswers: new Map<string, (release: () => void) => void>(),
  /** As each of these is carried out next, the connection breaks ahead of the answer. */
  lostAnswers: new Set<string>(),
  writes: 0,
  /** A view that a second finger has found at its place. All others lie in the corner. */
  underFinger: {} as { testID?: string; left?: number; top?: number },
})

/** The keys of a release, but for the crash reports: journeys look at those themselves. */
export const releaseKeys = {
  amplitudeKey: 'amplitude-key',
  appsFlyerKey: 'appsflyer-key',
  cdpApiKey: 'customerio-key',
  facebookAppId: 'facebook-id',
}

/** The phone around the app, new for each journey. */
export const phone = createPhone()

export const resetPhone = () => {
  for (const database of phone.databases.values()) database.close()
  Object.assign(phone, createPhone())
}

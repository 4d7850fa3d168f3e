import type { Client, Contact } from '../src/api/records/client'
import type { Day, Time } from '../src/api/records/common'
import type { Security } from '../src/api/records/securities'
import type { Catalogue } from './catalogue/state'
import type { ControlState } from './control/state'
import type { UploadedFile } from './http'
import type { AccountMoney } from './money/state'
import type { AccountProfile } from './profile/state'

/** One sign-in. A passed second factor raises its scope; nothing lowers it. */
export interface Session {
  accountId: number
  scope: string
  /** Every token given for this sign-in, and when it ends (ms). A newer one doesn't end the older. */
  accessTokens: Map<string, number>
  /** Likewise; a refresh token that was used ends soon. */
  refreshTokens: Map<string, number>
  /** The request to allow this sign-in on another device. */
  push: { token: string; state: 'WAITING' | 'ALLOWED' | 'DENIED' } | null
  /** A phone was verified by code during this sign-in. */
  phoneVerified: boolean
}

/** Everything of one client: the record, and what each area keeps beside it. */
export interface Account {
  client: Client
  password: string
  /** Owner first. */
  contacts: Contact[]
  /** Sign-in, two-factor, checks, documents, panels, answers, settings ... */
  profile: AccountProfile
  /** Portfolios, orders, transactions, bank accounts, plans. */
  money: AccountMoney
}

/** The whole state of the local platform; a reset makes a new one. */
export interface World {
  /** Where this platform answers, 'http://127.0.0.1:4010': pictures and links have absolute addresses. */
  origin: string
  /** Where the app is served: links in mails lead there. */
  appUrl: string
  /** The London day that counts as today, when a test has set one. */
  today: Day | null
  accounts: Account[]
  sessions: Session[]
  securities: Security[]
  /** Presets, collections, flags, dictionaries, stories: the same for every client. */
  catalogue: Catalogue
  control: ControlState
  /** Files that clients sent, by their name under /assets/uploads/. */
  uploads: Map<string, UploadedFile>
  /** The next id of any record made after the seeds. */
  nextId: () => number
  /** The moment now; on the set day when a test has set one. */
  now: () => Time
}

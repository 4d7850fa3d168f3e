import type { HoldingKind } from '@/api'

export type HoldingPress = (id: number, kind: HoldingKind) => void

/** What each tab of an ETF's breakdown is given. */
export interface Pane {
  securityId: number
  /** Without it the rows take no press. */
  onHoldingPress?: HoldingPress
}

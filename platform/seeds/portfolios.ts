import type { Id } from '../../src/api/records/common'
import type { PortfolioSettings } from '../money/state'

export interface PortfolioOutline {
  id: Id
  kind:
    | 'GIA CASH'
    | 'ISA CASH'
    | 'SIPP CASH'
    | 'GIA DIY'
    | 'ISA DIY'
    | 'SIPP DIY'
    | 'GIA MANAGED'
    | 'ISA MANAGED'
    | 'SIPP MANAGED'
    | 'ISA SELF_SELECTED'
  /** Settled. Of a portfolio that follows its preset: what the preset leaves. */
  cash?: string
  /** ETF:target weight:value. */
  holdings?: string
  /** Follows its preset with that balance. */
  balance?: string
  paidIn?: string
  /** Months since the first top-up. */
  funded?: number
  unsettled?: string
  inOrders?: string
  hmrcPending?: string
  /** Months since the client's answers were confirmed. */
  confirmed?: number
  settings?: Partial<PortfolioSettings>
}

const TWENTY_ONE = [1, 2, 3, 4, 5, 6, 7, 8, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22]

const ANNA: PortfolioOutline[] = [
  { id: 3, kind: 'GIA CASH', cash: '2000.00', paidIn: '2000.00', funded: 30 },
  { id: 4, kind: 'ISA CASH', cash: '120.00', paidIn: '120.00', funded: 12 },
  { id: 5, kind: 'SIPP CASH', cash: '800.00', paidIn: '800.00', funded: 12, hmrcPending: '200.00' },
  {
    id: 12,
    kind: 'GIA DIY',
    cash: '250.00',
    holdings: '1:40:508.10, 2:40:480.2178, 3:20:246.25',
    paidIn: '1400.00',
    funded: 24,
    settings: { title: 'Global growth', is_autoinvest_enabled: true },
  },
  {
    id: 13,
    kind: 'GIA DIY',
    cash: '90.00',
    holdings: '3:60:600.00, 5:40:400.00',
    paidIn: '1000.00',
    funded: 18,
    settings: { title: 'Income mix', weights_setup_needed: true },
  },
  {
    id: 14,
    kind: 'GIA DIY',
    cash: '100.00',
    inOrders: '200.50',
    holdings: `${TWENTY_ONE.map((id) => `${id}:5:100.00`).join(', ')}, 9:null:0.00`,
    paidIn: '2200.00',
    funded: 18,
    settings: { title: 'Twenty-one', is_autoinvest_enabled: true },
  },
  {
    id: 15,
    kind: 'ISA DIY',
    cash: '300.00',
    unsettled: '50.25',
    holdings: '1:50:700.00, 7:50:650.00',
    paidIn: '1600.00',
    funded: 12,
    settings: { title: 'Rainy day', isa: { transferring_in_process: true } },
  },
  {
    id: 16,
    kind: 'GIA MANAGED',
    balance: '5200.00',
    paidIn: '4800.00',
    funded: 24,
    confirmed: 2,
    settings: { preset: 5, preset_recommended: 5, monthly_deposit: '100.00' },
  },
  {
    id: 17,
    kind: 'GIA MANAGED',
    settings: { title: 'Holiday', preset: 3, preset_recommended: 3, initial_deposit: '100.00' },
  },
  {
    id: 18,
    kind: 'ISA MANAGED',
    balance: '3100.00',
    paidIn: '2900.00',
    funded: 36,
    confirmed: 19,
    settings: { preset: 7, preset_recommended: 7 },
  },
  {
    id: 19,
    kind: 'SIPP MANAGED',
    balance: '6400.00',
    paidIn: '6000.00',
    funded: 24,
    settings: { preset: 7, is_default_preset_used: true },
  },
  {
    id: 20,
    kind: 'ISA SELF_SELECTED',
    balance: '1020.00',
    paidIn: '1000.00',
    funded: 6,
    settings: { preset: 23 },
  },
  { id: 21, kind: 'GIA DIY', settings: { state: 'NEW', completed: false } },
  { id: 22, kind: 'GIA DIY', funded: 40, settings: { title: 'Closed one', state: 'CLOSED' } },
  {
    id: 23,
    kind: 'GIA DIY',
    settings: {
      title: 'Old ideas',
      display: { is_hidden: true, position: null, regulatory_type_position: 0 },
    },
  },
  {
    id: 24,
    kind: 'SIPP DIY',
    cash: '1500.00',
    holdings: '1:100:2500.00',
    paidIn: '3600.00',
    funded: 12,
    hmrcPending: '100.00',
    settings: { title: 'Pension picks' },
  },
  {
    id: 25,
    kind: 'GIA MANAGED',
    balance: '150.10',
    paidIn: '150.00',
    funded: 6,
    settings: { title: 'Small pot', preset: 2 },
  },
]

const OLIVE: PortfolioOutline[] = [
  { id: 61, kind: 'GIA CASH', cash: '1000.00', paidIn: '1000.00', funded: 12 },
  { id: 62, kind: 'GIA DIY', cash: '20.00', holdings: '4:100:480.00', paidIn: '450.00', funded: 12 },
  {
    id: 63,
    kind: 'GIA MANAGED',
    balance: '2000.00',
    paidIn: '1900.00',
    funded: 12,
    settings: { preset: 5, preset_recommended: 5 },
  },
]

/** By client id. */
export const PORTFOLIOS: Record<Id, PortfolioOutline[]> = {
  1: ANNA,
  2: [
    { id: 31, kind: 'GIA CASH', cash: '500.00', paidIn: '500.00', funded: 2 },
    {
      id: 32,
      kind: 'GIA DIY',
      cash: '100.00',
      holdings: '1:100:300.00',
      paidIn: '390.00',
      funded: 2,
      settings: { title: 'First steps' },
    },
  ],
  3: [{ id: 41, kind: 'GIA CASH' }],
  4: [
    { id: 51, kind: 'GIA CASH' },
    {
      id: 52,
      kind: 'GIA MANAGED',
      settings: { state: 'COMPLETED', preset: 5, preset_recommended: 5, initial_deposit: '100.00' },
    },
  ],
  5: OLIVE,
  6: [
    { id: 71, kind: 'GIA CASH', cash: '250.00', paidIn: '250.00', funded: 8 },
    { id: 72, kind: 'GIA DIY', cash: '50.00', holdings: '2:100:200.00', paidIn: '240.00', funded: 8 },
  ],
  7: [{ id: 81, kind: 'GIA CASH', cash: '75.00', paidIn: '75.00', funded: 3 }],
}

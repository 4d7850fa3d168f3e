import type { Decimal, Id, Manage, Wrapper } from '../records/common'
import type { Portfolio } from '../records/portfolio'

export interface PortfolioType {
  manageType: Manage
  regulatoryType: Wrapper
  presetType?: Portfolio['preset_type']
  isDefaultPresetUsed?: boolean
}

export type PortfolioChanges = Partial<
  Pick<
    Portfolio,
    | 'title'
    | 'regulatory_type'
    | 'preset'
    | 'term'
    | 'target'
    | 'initial_deposit'
    | 'one_off_payment'
    | 'monthly_deposit'
    | 'is_autoinvest_enabled'
    | 'completed'
  > & { min_autoinvest_amount: Decimal; is_isa_transfer: boolean }
>

export interface ISATransferForm {
  /** Null: a new ISA. */
  portfolio_id: Id | null
  /** Null: a provider that isn't in the list, named beside. */
  isa_provider_id: Id | null
  isa_provider_name: string | null
  isa_account: string
  transfer_current_year: 'YES' | 'NO'
  transfer_previous_years: 'NO' | 'ALL' | 'PART'
  previous_years_amount: Decimal | null
  transfer_details: true
}

export interface SIPPTransferForm {
  portfolio?: Id
  provider: Id
  plan_number: string
  amount: Decimal
  part_type: 'FULL'
  asset_transfer_type: 'IN_SPECIE' | 'ENCASH'
}

export interface DisplaySettings {
  portfolios: Record<string, Partial<Portfolio['display']>>
  regulatory_types?: Partial<Record<Wrapper, { position: number }>>
}

export type SharingChanges = { is_enabled: boolean } | { title: string; description: string }

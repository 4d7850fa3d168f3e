import type { QuickStartDraft } from '@/store'
import { api } from '../client/api'
import type { Decimal, Id } from '../records/common'
import type {
  ContributionPoint,
  IncomePoint,
  ISATransfer,
  ISATransferResult,
  OnboardingState,
  PerformancePoint,
  Portfolio,
  PortfolioSecurity,
  Preset,
  PresetPerformancePoint,
  QuickStart,
  SIPPTransfer,
  TradeEvent,
} from '../records/portfolio'
import type { SharingData } from '../records/securities'
import type {
  DisplaySettings,
  ISATransferForm,
  PortfolioChanges,
  PortfolioType,
  SharingChanges,
  SIPPTransferForm,
} from './portfolioForms'
import { toPounds } from './toPounds'

const getSelfSelectedFields = (type: PortfolioType, preset?: Id, agreed?: boolean) =>
  type.manageType === 'SELF_SELECTED' ? { preset, agreed_with_self_selected_terms: agreed } : {}

export const PortfolioApi = {
  fetchPortfolios: () => api.list.get<Portfolio[]>('/portfolios/'),
  fetchPortfolio: (id: Id) => api.record.get<Portfolio>(`/portfolios/${id}/`),
  fetchSecurities: (id: Id) => api.maybeNoList.get<PortfolioSecurity[]>(`/portfolios/${id}/securities/`),
  /** Replaces the target weights. */
  setPortfolioSecurities: (id: Id, securities: { security_id: Id; target_weight: Decimal | null }[]) =>
    api.put(
      `/portfolios/${id}/securities/`,
      securities.map(({ security_id, target_weight }) => ({ security_id, target_weight })),
    ),
  fetchPresets: () => api.list.get<Preset[]>('/portfolio/set/'),
  /** `duration` in years. */
  recommendedPreset: (id: Id, duration: number) =>
    api.maybeEmpty.get<{ preset_recommended: Id | null }>(`/portfolios/recommended/${id}/${duration}/`),
  create: (type: PortfolioType, preset?: Id, agreedWithSelfSelectedTerms?: boolean) =>
    api.record.post<Portfolio>('/portfolios/', {
      regulatory_type: type.regulatoryType,
      preset_type: type.presetType,
      manage_type: type.manageType,
      is_default_preset_used: type.isDefaultPresetUsed ?? false,
      ...getSelfSelectedFields(type, preset, agreedWithSelfSelectedTerms),
    }),
  update: (id: Id, { min_autoinvest_amount: buffer, ...fields }: PortfolioChanges) =>
    api.record.patch<Portfolio>(
      `/portfolios/${id}/`,
      buffer === undefined ? fields : { ...fields, min_autoinvest_amount: toPounds(buffer) },
      { answersRecord: true },
    ),
  deletePortfolio: (id: Id) => api.delete(`/portfolios/${id}/`, { isShown: true }),

  fetchQuickStarts: () => api.list.get<QuickStart[]>('/portfolios/quick-start/'),
  fetchQuickStart: (id: Id) => api.maybeEmpty.get<QuickStart>(`/portfolios/${id}/quick-start/`),
  createQuickStart: (id: Id, quickStart: Partial<QuickStartDraft>) =>
    api.record.post<QuickStart>(`/portfolios/${id}/quick-start/`, quickStart),
  updateQuickStart: (id: Id, quickStart: Partial<QuickStart>) =>
    api.record.patch<QuickStart>(`/portfolios/${id}/quick-start/`, quickStart),

  fetchOnboardingProgress: (id: Id) =>
    api.maybeEmpty.get<{ state?: OnboardingState }>(`/portfolios/${id}/onboarding/`),
  fetchPortfolioISATransferProgress: (id: Id) =>
    api.list.get<ISATransfer[]>(`/portfolios/${id}/transfers-from-nominess/`),
  fetchActiveSIPPTransfers: () =>
    api.list.get<SIPPTransfer[]>('/nominees-transfers/requests/?regulatory_type=SIPP'),
  sendTransferISAForm: (form: ISATransferForm) =>
    api.record.post<ISATransferResult>('/portfolios/transfer-isa/', form),
  sendTransferSIPPForm: (form: SIPPTransferForm) =>
    api.recordIfAny.post<SIPPTransfer>('/portfolios/sipp-transfer-request/', form),
  closeISAPanel: (id: Id) => api.post('/portfolios/close-isa-panel/', { portfolio_id: id }),
  changePortfoliosDisplaySettings: (settings: DisplaySettings) =>
    api.patch('/portfolios/display-settings/', settings, { isShown: true }),

  topup: (id: Id, amount: Decimal) => api.post(`/topups/goal/${id}/`, { credit: toPounds(amount) }),
  withdrawFunds: (id: Id, amount: Decimal) =>
    api.post(`/withdrawals/goal/${id}/`, { debit: toPounds(amount) }),

  getPaidHistory: (id: Id) => api.maybeNoList.get<IncomePoint[]>(`/history/income/${id}/`),
  getPerformanceHistory: (id: Id) => api.maybeNoList.get<PerformancePoint[]>(`/history/performance/${id}/`),
  getContributionsHistory: (id: Id) =>
    api.maybeNoList.get<ContributionPoint[]>(`/history/contributions/${id}/`),
  getPresetPerformanceHistory: (presetId: Id) =>
    api.list.get<PresetPerformancePoint[]>(`/history/preset-performance/${presetId}/`),
  getPortfolioSecurityDividends: (id: Id, securityId: Id) =>
    api.maybeNoList.get<IncomePoint[]>(`/history/income/${id}/security/${securityId}/`),
  getPortfolioEvents: (id: Id) => api.maybeNoList.get<TradeEvent[]>(`/portfolios/${id}/events/`),
  getPortfolioSecurityEvents: (id: Id, securityId: Id) =>
    api.maybeNoList.get<TradeEvent[]>(`/portfolios/${id}/securities/${securityId}/events/`),
  changePortfolioSharing: (id: Id, fields: SharingChanges) => api.patch(`/portfolio/${id}/share/`, fields),
  getPortfolioSharingData: (id: Id) => api.record.get<SharingData>(`/portfolio/${id}/sharing_data/`),
}

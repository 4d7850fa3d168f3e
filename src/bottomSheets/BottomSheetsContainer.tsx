import { Fragment } from 'react'
import { useAppSelector } from '@/hooks'
import type { SystemSheetName } from '@/services'
import { isAuthorized } from '@/store'
import { FeaturedPartnersDisclaimerSheet } from './FeaturedPartnersDisclaimerSheet'
import { HoldingsChangedSheet } from './HoldingsChangedSheet'
import { NetContributionSheet } from './NetContributionSheet'
import { KeyFeaturesDocumentSheet } from './projection/KeyFeaturesDocumentSheet'
import { ProjectionsWarningSheet } from './projection/ProjectionsWarningSheet'
import { QuickStartSheet } from './quickStart/QuickStartSheet'
import { RestrictionsSheet } from './RestrictionsSheet'
import { ReviewSheet } from './review/ReviewSheet'
import { SettlementRiskDelaySheet } from './SettlementRiskDelaySheet'
import type { GetSheet } from './SystemSheet'
import { SystemSheet } from './SystemSheet'
import { NoFundsSheet } from './savingsPlan/NoFundsSheet'
import { ChangeRecurringPaymentSheet, MonthlyPaymentDisclaimerSheet } from './savingsPlan/NoticeSheets'
import { PromoSavingsPlanDDSheet, PromoSavingsPlanTLSheet } from './savingsPlan/PromoSavingsPlanSheets'

/** Every name that `SystemSheets` lists needs its sheet here. */
const sheets: { [Name in SystemSheetName]: GetSheet<Name> } = {
  SettlementRiskDelaySheet: () => SettlementRiskDelaySheet,
  FeaturedPartnersDisclaimerSheet: () => FeaturedPartnersDisclaimerSheet,
  HoldingsChangedSheet: () => HoldingsChangedSheet,
  KeyFeaturesDocumentSheet: () => KeyFeaturesDocumentSheet,
  ProjectionsWarningSheet: () => ProjectionsWarningSheet,
  NetContributionSheet: () => NetContributionSheet,
  RestrictionsSheet: () => RestrictionsSheet,
  ReviewSheet: () => ReviewSheet,
  NoFundsSheet: () => NoFundsSheet,
  PromoFirstPaymentSheet: () => NoFundsSheet,
  MonthlyPaymentDisclaimerSheet: () => MonthlyPaymentDisclaimerSheet,
  ChangeRecurringPaymentSheet: () => ChangeRecurringPaymentSheet,
  PromoSavingsPlanTLSheet: () => PromoSavingsPlanTLSheet,
  PromoSavingsPlanDDSheet: () => PromoSavingsPlanDDSheet,
  QuickStartSheet: () => QuickStartSheet,
}

const drawSheet = <Name extends SystemSheetName>(name: Name) => (
  <SystemSheet key={name} name={name} getSheet={sheets[name]} />
)

/** The sheets that any code may open by name. Each keeps what it was given last, so they go with their client. */
export const BottomSheetsContainer = () => {
  const isSignedIn = useAppSelector(isAuthorized)
  return (
    <Fragment key={String(isSignedIn)}>{(Object.keys(sheets) as SystemSheetName[]).map(drawSheet)}</Fragment>
  )
}

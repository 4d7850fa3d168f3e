/*
 * Notes for each listed field whether its answer has ever come, so that an empty list can be told
 * from one that is still unknown. The table pairs a field with another slice's action, and the
 * reducer has no actions of its own: it listens for those and turns the field's flag to true.
 * Nothing here turns a flag back to false. Two dictionary fields stand outside the table because a
 * single action may bring either or both.
 */
import { createSlice } from '@reduxjs/toolkit'
import { BankAccountActions } from '../bankAccount/slice'
import { ClientActions } from '../client/slice'
import { ContactActions } from '../contact/slice'
import { DictionaryActions } from '../dictionary/slice'
import { FeatureActions } from '../features/slice'
import { HintActions } from '../hints/slice'
import { NotificationActions } from '../notification/slice'
import { PendingOrderActions } from '../pendingOrders/slice'
import { PortfolioActions } from '../portfolio/slice'
import { RecurringPaymentActions } from '../recurringPayment/slice'
import { ReportActions } from '../report/slice'
import { SecurityActions } from '../securities/slice'
import { SignificantControlActions } from '../significantControl/slice'

/**
 * What reads as empty until it has loaded -> the answer that fills it. Whether it ever came is noted here and not
 * beside the data, so that no change of a single record can make the rest pass for known.
 */
const answers = {
  'bankAccount/items': BankAccountActions.setBankAccounts,
  'bankAccount/trueLayerAccountIds': BankAccountActions.setTrueLayerAccounts,
  'client/allowances': ClientActions.setClientAllowances,
  'client/stats': ClientActions.setClientStats,
  'contact/items': ContactActions.setContacts,
  'dictionary/transferProviders': DictionaryActions.setTransferProviders,
  'features/items': FeatureActions.setFeatures,
  'hints/items': HintActions.setHints,
  'notification/notifications': NotificationActions.setNotifications,
  'pendingOrders/items': PendingOrderActions.setPendingOrders,
  'portfolio/items': PortfolioActions.setPortfolios,
  'portfolio/presets': PortfolioActions.setPresets,
  'portfolio/quickstarts': PortfolioActions.setQuickStarts,
  'recurringPayment/directDebitSubscriptions': RecurringPaymentActions.setDirectDebitSubscriptions,
  'recurringPayment/openBankingPayments': RecurringPaymentActions.setOpenBankingPayments,
  'report/items': ReportActions.setReports,
  'report/types': ReportActions.setReportTypes,
  'securities/collections': SecurityActions.setCollections,
  'securities/items': SecurityActions.setSecurities,
  'significantControl/items': SignificantControlActions.setSignificantControls,
}

type Answered = keyof typeof answers

/** Slice and field, as in the rows on the disk. */
export type LoadedField = Answered | 'dictionary/options' | 'dictionary/requisites'

const answered = Object.keys(answers) as Answered[]

/**
 * Each flag starts as false rather than missing, so a lookup gives a boolean. A new row in the
 * table gets its flag here by itself; a field outside the table needs its own line.
 */
const initialState = {
  'dictionary/options': false,
  'dictionary/requisites': false,
  ...Object.fromEntries(answered.map((field) => [field, false])),
} as Record<LoadedField, boolean>

export const { reducer } = createSlice({
  name: 'loaded',
  initialState,
  reducers: {},
  // An action may stand in the table only once, since addCase throws on a second case for the same
  // type.
  extraReducers: (builder) => {
    for (const field of answered)
      builder.addCase(answers[field], (state) => {
        // The payload isn't looked at, so an empty list counts as loaded too.
        state[field] = true
      })
    // The same action brings any of these.
    builder.addCase(DictionaryActions.setDictionary, (state, { payload: { options, requisites } }) => {
      // An answer with options alone leaves the flag of the requisites as it was.
      if (options) state['dictionary/options'] = true
      if (requisites) state['dictionary/requisites'] = true
    })
  },
})

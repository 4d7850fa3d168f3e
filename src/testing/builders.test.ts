// biome-ignore lint/plugin: the index hands out types only, and here the schemas themselves are the judge
import * as records from '../api/records'
import * as builders from './builders'

const { aBankAccount, aBreakdown, aClient, aCollectionGroup, aContact, aPortfolioSecurity, aPanel } = builders
const { aPendingOrder, aPortfolio, aPreset, aQuickStart, aSecurity, aStory } = builders

// `aStats`, `aCollection`, `aSlice`, `anEquity` and `anAddress` have no row of their own: they are
// checked only as parts of the records that hold them.
test.each([
  ['a portfolio', records.Portfolio, aPortfolio()],
  ['a holding', records.PortfolioSecurity, aPortfolioSecurity()],
  ['a preset', records.Preset, aPreset()],
  ['a savings plan', records.QuickStart, aQuickStart()],
  ['a trade event', records.TradeEvent, builders.aTradeEvent()],
  ['an ETF', records.Security, aSecurity()],
  ['a group of collections', records.CollectionGroup, aCollectionGroup()],
  ['a breakdown', records.Breakdown, aBreakdown()],
  ['an order', records.PendingOrder, aPendingOrder()],
  ['a transaction', records.Transaction, builders.aTransaction()],
  ['a bank account', records.ClientBankAccount, aBankAccount()],
  ['a client', records.Client, aClient()],
  ['a contact', records.Contact, aContact()],
  ['a panel', records.NotificationPanel, aPanel()],
  ['a story', records.Story, aStory()],
])('%s is what the platform could send', (_, schema, record) => {
  // `parse` throws on a record that breaks its schema. Comparing the result as well catches what
  // parsing would drop or convert, such as a field that the schema doesn't know.
  expect(schema.parse(record)).toEqual(record)
})

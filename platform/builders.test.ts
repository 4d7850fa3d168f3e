import { Client, Contact } from '../src/api/records/client'
import { NotificationPanel, Story } from '../src/api/records/content'
import { ClientBankAccount, PendingOrder, Transaction } from '../src/api/records/money'
import { Portfolio, PortfolioSecurity, Preset, QuickStart, TradeEvent } from '../src/api/records/portfolio'
import { Breakdown, CollectionGroup, Security } from '../src/api/records/securities'
import * as builders from '../src/testing/builders'

const { aBankAccount, aBreakdown, aClient, aCollectionGroup, aContact, aPortfolioSecurity, aPanel } = builders
const { aPendingOrder, aPortfolio, aPreset, aQuickStart, aSecurity, aStory } = builders

test.each([
  ['a portfolio', Portfolio, aPortfolio()],
  ['a holding', PortfolioSecurity, aPortfolioSecurity()],
  ['a preset', Preset, aPreset()],
  ['a savings plan', QuickStart, aQuickStart()],
  ['a trade event', TradeEvent, builders.aTradeEvent()],
  ['an ETF', Security, aSecurity()],
  ['a group of collections', CollectionGroup, aCollectionGroup()],
  ['a breakdown', Breakdown, aBreakdown()],
  ['an order', PendingOrder, aPendingOrder()],
  ['a transaction', Transaction, builders.aTransaction()],
  ['a bank account', ClientBankAccount, aBankAccount()],
  ['a client', Client, aClient()],
  ['a contact', Contact, aContact()],
  ['a panel', NotificationPanel, aPanel()],
  ['a story', Story, aStory()],
])('%s is what the platform could send', (_, schema, record) => {
  expect(schema.parse(record)).toEqual(record)
})

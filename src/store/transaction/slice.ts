import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Decimal, Security, Transaction, TransactionQuery } from '@/api'

export type TransactionListName = 'transactions' | 'transfers'

/** The filters of a list. */
export interface TransactionListQuery extends TransactionQuery {
  /** A key of `transformDate`. The list is the same on another day, when the period has others. */
  period?: string
}

/** What has been loaded of a list that comes page by page. */
interface Pages {
  items: Transaction[]
  /** The cursor of the next page; absent or null after the last one. */
  nextPage?: string | null
  /** Credits less debits of everything that the filters match. */
  totalAmount?: Decimal
  /** What these rows answer. */
  query?: TransactionListQuery
}

interface Page extends Omit<Pages, 'items'> {
  transactions: Transaction[]
}

interface TransactionState {
  transactions: Pages
  /** Transfers of ETFs. */
  transfers: Pages
  latestQueries: Partial<Record<TransactionListName, TransactionListQuery>>
  /** The ETFs that occur in the client's transactions. */
  securities: Security[]
  hasTransfers: boolean
  /** Analytics event -> the last id it was sent for, so that it is sent once. */
  events: Record<string, string | number | undefined>
}

const initialState: TransactionState = {
  transactions: { items: [] },
  transfers: { items: [] },
  latestQueries: {},
  securities: [],
  hasTransfers: false,
  events: {},
}

const toPages = ({ transactions, ...rest }: Page): Pages => ({ items: transactions, ...rest })

/** A page that leads to the cursor already held has been added before: it was asked for twice. */
const append = (pages: Pages, page: Page): Pages =>
  (page.nextPage ?? null) === (pages.nextPage ?? null)
    ? pages
    : toPages({ ...page, query: pages.query, transactions: [...pages.items, ...page.transactions] })

export const { reducer, actions: TransactionActions } = createSlice({
  name: 'transaction',
  initialState,
  reducers: {
    setTransactions: (state, { payload }: PayloadAction<Page>) => {
      state.transactions = toPages(payload)
    },
    appendTransactions: (state, { payload }: PayloadAction<Page>) => {
      state.transactions = append(state.transactions, payload)
    },
    removeTransaction: ({ transactions, latestQueries }, { payload }: PayloadAction<{ id: number }>) => {
      transactions.items = transactions.items.filter(({ id }) => id !== payload.id)
      // Another object: a list that is on its way may still have the transaction, and is dropped.
      latestQueries.transactions = { ...latestQueries.transactions }
    },
    setTransfers: (state, { payload }: PayloadAction<Page>) => {
      state.transfers = toPages(payload)
    },
    appendTransfers: (state, { payload }: PayloadAction<Page>) => {
      state.transfers = append(state.transfers, payload)
    },
    setLatestQuery: (
      state,
      { payload }: PayloadAction<{ list: TransactionListName; query: TransactionListQuery }>,
    ) => {
      state.latestQueries[payload.list] = payload.query
    },
    setHasTransfers: (state, { payload }: PayloadAction<boolean>) => {
      state.hasTransfers = payload
    },
    setTransactionSecurities: (state, { payload }: PayloadAction<{ securities: Security[] }>) => {
      state.securities = payload.securities
    },
    setEvent: (state, { payload }: PayloadAction<{ event: string; id: string | number }>) => {
      state.events[payload.event] = payload.id
    },
  },
})

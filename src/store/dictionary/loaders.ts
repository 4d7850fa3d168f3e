import { ContentApi, DictionaryApi, HelpCentreApi } from '@/api'
import { createLoader } from '../loader'
import { DictionaryActions } from './slice'

const { setDictionary, setTransferProviders, setBonuses, setSIPPTransfersArticles } = DictionaryActions

export const fetchOptionsIO = createLoader(() => ({
  call: DictionaryApi.fetchOptions,
  store: (options) => setDictionary({ options }),
}))

/** Where manual transfers go. */
export const fetchRequisitesIO = createLoader(() => ({
  call: DictionaryApi.fetchRequisites,
  store: (requisites) => setDictionary({ requisites }),
}))

export const fetchYieldsIO = createLoader(() => ({
  call: DictionaryApi.fetchYields,
  store: (yields) => setDictionary({ yields }),
}))

export const fetchTextsIO = createLoader(() => ({
  call: DictionaryApi.fetchTexts,
  store: (texts) => setDictionary({ texts }),
}))

export const fetchTransfersProvidersIO = createLoader(() => ({
  call: DictionaryApi.fetchTransfersProviders,
  store: (items) => setTransferProviders({ items }),
}))

/** There may be none. */
export const fetchBonusesIO = createLoader(() => ({
  call: ContentApi.fetchBonuses,
  pick: ({ data }) => data ?? {},
  store: (bonuses) => setBonuses({ bonuses }),
}))

/** The help centre's articles about pension transfers, if there are any. */
export const fetchSIPPTransfersArticlesIO = createLoader(() => ({
  call: HelpCentreApi.fetchSIPPTransfersArticles,
  pick: ({ articles }) => articles ?? [],
  store: (articles) => setSIPPTransfersArticles({ articles }),
}))

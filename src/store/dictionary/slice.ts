import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type {
  BankRequisites,
  HelpCentreArticle,
  OnboardingText,
  Options,
  ReferralBonuses,
  TransferProvider,
} from '@/api'

/** What the platform tells every client alike; it outlives a sign-out. */
interface DictionaryState {
  options: Partial<Options>
  requisites: Partial<BankRequisites>
  texts: OnboardingText[]
  yields: unknown
  transferProviders: TransferProvider[]
  bonuses?: ReferralBonuses
  sippTransfersArticles?: HelpCentreArticle[]
}

const initialState: DictionaryState = {
  options: {},
  requisites: {},
  texts: [],
  yields: [],
  transferProviders: [],
  bonuses: {},
  sippTransfersArticles: [],
}

type Dictionary = Partial<Pick<DictionaryState, 'options' | 'requisites' | 'texts' | 'yields'>>

const slice = createSlice({
  name: 'dictionary',
  initialState,
  reducers: {
    setDictionary: (state, { payload }: PayloadAction<Dictionary>) => {
      state.options = payload.options ?? state.options
      state.requisites = payload.requisites ?? state.requisites
      state.texts = payload.texts ?? state.texts
      state.yields = payload.yields ?? state.yields
    },
    setTransferProviders: (state, { payload }: PayloadAction<{ items: TransferProvider[] }>) => {
      state.transferProviders = payload.items
    },
    setBonuses: (state, { payload }: PayloadAction<{ bonuses?: ReferralBonuses }>) => {
      state.bonuses = payload.bonuses
    },
    setSIPPTransfersArticles: (state, { payload }: PayloadAction<{ articles?: HelpCentreArticle[] }>) => {
      state.sippTransfersArticles = payload.articles
    },
  },
})

export const DictionaryActions = slice.actions
export const reducer = slice.reducer

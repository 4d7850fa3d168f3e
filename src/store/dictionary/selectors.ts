import type { Country, HelpCentreArticle, Options, ReferralBonuses, TransferProvider } from '@/api'
import { createAppSelector } from '../createAppSelector'
import type { RootState } from '../types'

const noCountries: Country[] = []
const noArticles: HelpCentreArticle[] = []
const noBonuses: ReferralBonuses = {}
const emptyList: readonly unknown[] = []

export const getCountries = ({ dictionary }: RootState) => dictionary.options.countries ?? noCountries

export const getCountry = (state: RootState, countryId?: number | null) =>
  countryId === undefined || countryId === null
    ? undefined
    : getCountries(state).find(({ country_id }) => country_id === countryId)

/** One of the platform's options, or the caller's default. */
export const getDictionaryValue = <Key extends keyof Options, Default = undefined>(
  { dictionary }: RootState,
  key: Key,
  defaultValue?: Default,
) => {
  const value = dictionary.options[key] ?? defaultValue
  // An empty list is always the same object: a caller's default `[]` would be a new one each time, and cause redraws.
  const isEmptyList = Array.isArray(value) && value.length === 0
  return (isEmptyList ? emptyList : value) as Options[Key] | Default
}

/** The platform's own bank details; empty until they are loaded. */
export const getRequisites = ({ dictionary }: RootState) => dictionary.requisites

export const getYields = ({ dictionary }: RootState) => dictionary.yields

const getTransferProviders = ({ dictionary }: RootState) => dictionary.transferProviders

const otherISAProvider: TransferProvider = {
  id: -1,
  name: 'Other',
  regexp: null,
  error_message: null,
  signature_type: null,
  logo: null,
  regulatory_type: 'ISA',
}

/** With "Other" as the last one. */
export const getISAProviders = createAppSelector([getTransferProviders], (providers) => {
  const isaProviders = providers.filter(({ regulatory_type }) => regulatory_type === 'ISA')
  return isaProviders.length ? [...isaProviders, otherISAProvider] : isaProviders
})

export const getSIPPProviders = createAppSelector([getTransferProviders], (providers) =>
  providers.filter(({ regulatory_type }) => regulatory_type === 'SIPP').sort((a, b) => a.id - b.id),
)

export const getBonuses = ({ dictionary }: RootState) => dictionary.bonuses ?? noBonuses

export const getSIPPTransfersArticles = ({ dictionary }: RootState) =>
  dictionary.sippTransfersArticles ?? noArticles

export {
  fetchBonusesIO,
  fetchOptionsIO,
  fetchRequisitesIO,
  fetchSIPPTransfersArticlesIO,
  fetchTextsIO,
  fetchTransfersProvidersIO,
  fetchYieldsIO,
} from './loaders'
export {
  getBonuses,
  getCountries,
  getCountry,
  getDictionaryValue,
  getISAProviders,
  getRequisites,
  getSIPPProviders,
  getSIPPTransfersArticles,
  getYields,
} from './selectors'
export { DictionaryActions, reducer } from './slice'

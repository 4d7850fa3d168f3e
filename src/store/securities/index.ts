export { fetchCollectionsIO, fetchSecuritiesIO } from './loaders'
export { isIndependent } from './providers'
export {
  getCollection,
  getCollectionBySlug,
  getCollectionGroupByCollectionId,
  getCollectionGroupsByLayout,
  getCollections,
  getRecentlyViewed,
  getSecurities,
  getSecuritiesById,
  getSecurity,
  getSecurityCollections,
  getSecurityDetails,
  getSecurityHistory,
  getSecurityProviders,
  getSecurityTotalReturn,
  getSecurityVisibleCollections,
  getVisibleSecurities,
} from './selectors'
export { reducer, SecurityActions } from './slice'

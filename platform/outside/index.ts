import type { Route } from '../http'
import { appStoreRoutes } from './appStore'
import { contentRoutes } from './content'
import { fileRoutes } from './files'
import { helpCentreRoutes } from './helpCentre'
import { identityDocumentRoutes } from './identityDocuments'
import { postcodeRoutes } from './postcodes'
import { webSiteRoutes } from './webSite'

/** What isn't Brimvale's own API but answers here all the same. The bank is with the money. */
export const outsideRoutes: Route[] = [
  ...contentRoutes,
  ...helpCentreRoutes,
  ...postcodeRoutes,
  ...identityDocumentRoutes,
  ...appStoreRoutes,
  ...fileRoutes,
  ...webSiteRoutes,
]

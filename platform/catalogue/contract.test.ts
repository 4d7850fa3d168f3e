/** @jest-environment node */
import { outsideRoutes } from '../outside'
import type { ContractCall } from '../testing/walk'
import { walkContract } from '../testing/walk'
import { catalogueRoutes } from '.'

const DRAFT = [{ security_id: 1, weight: 100 }]

const CALLS: ContractCall[] = [
  ['anna', 'GET /features/'],
  ['anna', 'GET /dicts/options/'],
  ['anna', 'GET /dicts/pages/onboarding_texts/'],
  ['anna', 'GET /portfolio/income_yields/'],
  ['anna', 'GET /app-versions/android/'],
  ['anna', 'GET /securities/'],
  ['anna', 'GET /securities/1/'],
  ['anna', 'GET /securities/1/history/'],
  ['anna', 'GET /securities/1/total-returns/'],
  ['anna', 'POST /securities/1/view/'],
  ['anna', 'GET /securities/recently_viewed/'],
  ['anna', 'GET /securities/collections/'],
  ['anna', 'GET /portfolio/set/'],
  ['anna', 'GET /history/preset-performance/23/'],
  ['anna', 'GET /projections/growth/?initial_deposit=100&one_off_payment=&monthly_deposit=&preset=3&term=25'],
  ['anna', 'GET /analytics/full/?preset_id=23'],
  ['anna', 'GET /analytics/by_type/SECTOR/8/'],
  ['anna', 'POST /analytics/by_securities/', DRAFT],
  ['anna', 'POST /analytics/by_securities/by_type/REGION/1/?portfolio_id=12', DRAFT],
  ['anna', 'PATCH /portfolio/12/share/', { is_enabled: false }],
  ['anna', 'GET /portfolio/12/sharing_data/'],
  ['anna', 'GET /ideal_postcodes/postcodes/SW1P3JX/?filter=line_1,line_2,line_3,post_town,country'],
  ['anna', 'GET /content/api/user-stories/?filters[$or][0][group][$eq]=common'],
  ['anna', 'GET /content/api/security-collectionsstories/?sort[0]=order'],
  ['anna', 'GET /content/api/portfolio-collectionsstories/?sort[0]=order'],
  ['anna', 'GET /content/api/common-site-datum/'],
  ['anna', 'GET /help/api/v2/help_center/sections/360-SIPP-transfers/articles'],
  ['anna', 'GET /postcodes-io/postcodes/EH1/autocomplete'],
  ['anna', 'GET /store/lookup?bundleId=app&country=GB'],
  ['anna', 'GET /assets/logos/northlight.svg'],
  ['anna', 'GET /documents/statement-2025.pdf'],
  ['anna', 'GET /impact/2025/'],
  ['anna', 'GET /verify-email/?email=nina@example.com'],
  ['anna', 'GET /terms'],
  ['anna', 'GET /'],
  ['anna', 'POST /'],
  ['anna', 'GET /carry-out/'],
  ['anna', 'POST /carry-out/'],
]

// An upload is needed first, or a token of the identity-document service.
const IN_STEPS = ['/assets/uploads/:name', '/identity/v3.4/documents/', '/identity/v3.4/live_photos/']

walkContract(
  [...catalogueRoutes, ...outsideRoutes].filter(({ path }) => !IN_STEPS.includes(path)),
  CALLS,
)

import { getPortfolio, isVisible } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import {
  inOrder,
  open,
  portfolioAlone,
  push,
  pushIn,
  resetTo,
  setParameters,
  showAlone,
  stay,
  tabAlone,
} from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { accountPart, hasChoiceOfAccount, takeGeneralAccount } from '../parts/accountPart'
import { pendingOrderPart } from '../parts/pendingOrderPart'
import { securityChoicePart } from '../parts/securityChoicePart'

/** Returns to the ETF tab, without its search. */
export const cancelToETFRange = inOrder(
  setParameters({ searchQuery: '', searchFilters: {} }),
  tabAlone('ETFRangeScreen'),
)

const showSecurity =
  (move: typeof open) =>
  ({ parameters: { securityId } }: Journey) =>
    securityId == null ? stay : move('SecurityScreen', { securityId, canAddToPortfolio: true })

const showCollection = ({ parameters: { collectionId, portfolioId } }: Journey) => {
  if (collectionId == null) return stay
  return portfolioId === undefined
    ? pushIn('Entities', 'SecurityCollectionETFRangeScreen', { collectionId })
    : push('SecurityCollectionUniverseScreen', { collectionId, portfolioId })
}

/** Once the ETF has been added to a portfolio, the client goes on choosing in the list where they found it. */
const showList = withPortfolio((portfolioId, { parameters: { collectionId } }) =>
  collectionId == null
    ? open('SecurityUniverseScreen', { portfolioId })
    : resetTo(
        { root: 'Main', screens: [{ name: 'ETFRangeScreen' }] },
        {
          root: 'Tunnels',
          screens: [
            { name: 'SecurityUniverseScreen', params: { portfolioId } },
            { name: 'SecurityCollectionUniverseScreen', params: { collectionId, portfolioId } },
          ],
        },
      ),
)

/**
 * `DIYPortfolioCreatedScreen` puts a new portfolio into the account `regulatoryType`, and leaves any other as it is.
 */
const finish = withPortfolio((portfolioId) => showAlone('DIYPortfolioCreatedScreen', { portfolioId }))

const askForAccount = withPortfolio((portfolioId, journey) =>
  !isVisible(getPortfolio(journey.state, portfolioId)) && hasChoiceOfAccount(journey)
    ? open('RegulatoryTypeScreen', { portfolioId })
    : takeGeneralAccount,
)

/** From one ETF of the range into a new DIY portfolio, or one that the client has. */
export const editDIYETFRangeFlow = createFlow({
  name: 'portfolio-edit-diy-etf-range',
  start: showSecurity(open),
  startsMidway: true,
  watchesParameters: true,
  everywhere: { cancel: cancelToETFRange },
  screens: {
    ...pendingOrderPart,
    ...securityChoicePart,
    SecurityScreen: { ...securityChoicePart.SecurityScreen, details: showCollection, other: showList },
    SecurityCollectionETFRangeScreen: showSecurity(push),
    DIYPortfolioReviewScreen: { ...securityChoicePart.DIYPortfolioReviewScreen, other: askForAccount },
    ...accountPart({
      onChosen: finish,
      cancel: cancelToETFRange,
      resume: { flowName: 'portfolio-edit-diy-etf-range', keeps: ['portfolioId', 'regulatoryType'] },
    }),
    DIYPortfolioCreatedScreen: withPortfolio((portfolioId) => portfolioAlone(portfolioId)),
  },
})

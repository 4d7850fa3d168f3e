import { aPortfolio } from '@/testing'
import { getPortfolio, isSharingUnknown, PortfolioActions, stateAfter } from '../index'

const link = 'https://www.brimvale.example/shared/12/'

test.each([
  ['off', link, [null, false]],
  ['unknown', null, [null, true]],
] as const)('a link that became %s is so until the next record tells', (to, before, expected) => {
  const load = (share_url: string | null) =>
    PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 12, share_url })] })
  const read = (...after: ReturnType<typeof load>[]) => {
    const state = stateAfter(load(before), PortfolioActions.switchSharing({ portfolioId: 12, to }), ...after)
    return [getPortfolio(state, 12)?.share_url, isSharingUnknown(state, 12)]
  }
  expect(read()).toEqual(expected)
  expect(read(load(link))).toEqual([link, false])
})

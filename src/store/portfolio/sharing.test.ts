import { aPortfolio } from '@/testing'
import {
  createStore,
  getPortfolio,
  getPortfoliosRevision,
  isSharingUnknown,
  PortfolioActions,
} from '../index'

const link = 'https://www.brimvale.example/shared/12/'

test.each([
  ['off', link, false],
  ['unknown', null, true],
] as const)(
  'a list asked for before the link became %s tells nothing of it',
  async (to, before, isUnknown) => {
    const { dispatch, getState } = (await createStore()).store
    const answer = (share_url: string | null, askedIn: number) =>
      dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 12, share_url })], askedIn }))
    const read = () => [getPortfolio(getState(), 12)?.share_url, isSharingUnknown(getState(), 12)]
    const earlier = getPortfoliosRevision(getState())
    answer(before, earlier)

    dispatch(PortfolioActions.switchSharing({ portfolioId: 12, to }))
    answer(before, earlier)
    expect(read()).toEqual([null, isUnknown])

    answer(link, getPortfoliosRevision(getState()))
    answer(null, earlier)
    expect(read()).toEqual([link, false])
  },
)

import { Metrics } from '@/theme'

const { grid } = Metrics

const headerHeight = 44
const titleHeight = 36 + grid * 5

/** The bars over the ETF range, from the top. */
export const SecurityUniverseScreenMetrics = {
  headerHeight,
  /** Also how far the page scrolls until the large title has gone. */
  titleHeight,
  /** The search field with the chips. */
  searchBarHeight: 36 + grid * 6 + 44,
  /** Where the search bar rests. */
  searchBarTop: headerHeight + titleHeight,
  /** The distance over which the small title fades in, at the end of the large title's way. */
  headerTitleTop: 10,
  snapOffsets: [titleHeight],
}

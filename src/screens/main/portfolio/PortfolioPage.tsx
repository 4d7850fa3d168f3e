import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Portfolio } from '@/api'
import { Metrics } from '@/theme'
import { Content, Footer, RefreshControl, useAnchorProvider } from '@/ui'
import { getPageKey } from './getPageKey'
import { useRefreshPortfolio } from './useRefreshPortfolio'

interface PortfolioPageProps {
  portfolio: Portfolio
  /** The buttons that stay at the bottom edge. */
  footer?: ReactNode
  /** The blocks of the page, from the top. */
  children: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 } })

/** What the pages of all kinds of portfolios share: they scroll, refresh, and keep their buttons in sight. */
export const PortfolioPage = ({ portfolio, footer, children }: PortfolioPageProps) => {
  const { handleRefresh, isRefreshFetching } = useRefreshPortfolio(portfolio)
  const { scrollableRef, handleScroll, handleScrollableLayout } = useAnchorProvider(getPageKey(portfolio.id))
  return (
    <>
      <Content
        ref={scrollableRef}
        scrollable
        hasTransparentFooter
        style={styles.page}
        scrollEventThrottle={100}
        onScroll={handleScroll}
        onLayout={handleScrollableLayout}
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
      >
        {children}
      </Content>
      <Footer type="transparent">{footer}</Footer>
    </>
  )
}

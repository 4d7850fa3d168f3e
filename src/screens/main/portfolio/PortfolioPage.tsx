import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { getPortfolioKey } from '@/store'
import { Metrics } from '@/theme'
import { Content, Footer, RefreshControl, useAnchorProvider } from '@/ui'
import { useRefreshPortfolio } from './useRefreshPortfolio'

interface PortfolioPageProps {
  portfolio: Portfolio
  /** Above the blocks, from edge to edge. */
  banner?: ReactNode
  /** For a message that has the page to itself. */
  isCentred?: boolean
  /** The buttons that stay at the bottom edge. */
  footer?: ReactNode
  /** The blocks of the page, from the top. */
  children: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  blocks: { padding: margin, gap: grid * 6 },
  filled: { flexGrow: 1 },
  centred: { flexGrow: 1, justifyContent: 'center' },
})

/** What the pages of all kinds of portfolios share: they scroll, refresh, and keep their buttons in sight. */
export const PortfolioPage = ({ portfolio, banner, isCentred, footer, children }: PortfolioPageProps) => {
  const { handleRefresh, isRefreshFetching } = useRefreshPortfolio(portfolio)
  const { scrollableRef, handleScroll, handleScrollableLayout } = useAnchorProvider(
    getPortfolioKey(portfolio.id),
  )
  return (
    <>
      <Content
        ref={scrollableRef}
        scrollable
        hasTransparentFooter
        scrollEventThrottle={100}
        onScroll={handleScroll}
        onLayout={handleScrollableLayout}
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
        style={isCentred && styles.filled}
      >
        {banner}
        <View style={[styles.blocks, isCentred && styles.centred]}>{children}</View>
      </Content>
      {footer && (
        <Footer type="transparent" hasFade>
          {footer}
        </Footer>
      )}
    </>
  )
}

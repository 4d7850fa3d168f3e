/*
 * Lays out the page of an ETF: scrolling content with the security's header and the caller's
 * blocks, then an optional footer, then a header laid over the top. Scroll events go to
 * `useFadingHeader`, and the opacity it returns goes to that top header. The caller owns the
 * refresh state, which passes straight through to the refresh control.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet, useTheme } from '@/theme'
import { useAnchorProvider } from '../../../ui/anchors/useAnchorProvider'
import { Content } from '../../../ui/Content'
import { Layout } from '../../../ui/Layout'
import { RefreshControl } from '../../../ui/RefreshControl'
import { FadingHeader } from '../../header/FadingHeader'
import { useFadingHeader } from '../../header/useFadingHeader'
import { SecurityHeader } from '../header/SecurityHeader'

interface SecurityPageProps {
  securityId: number
  title?: string
  refreshing: boolean
  onRefresh: () => void
  /** The blocks under the ETF's name, from the top. */
  children: ReactNode
  /**
   * When it is given, the content drops its own padding for the bottom inset, so the two don't add
   * up to a gap above the footer.
   */
  footer?: ReactNode
  testID?: string
}

const { grid, margin, headerHeight } = Metrics

/**
 * `headerLayer` is positioned absolutely, so it takes no room and the content scrolls beneath it.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    blocks: { padding: margin, gap: grid * 6 },
    headerLayer: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      backgroundColor: colors.background,
    },
  })

/** What the pages of an ETF share: they refresh, and their header comes with the scrolling. */
export const SecurityPage = ({
  securityId,
  title,
  refreshing,
  onRefresh,
  children,
  footer,
  testID,
}: SecurityPageProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { background } = useTheme().theme.colors
  // `top` also moves the refresh spinner: its offset is the header's height plus this inset, or it
  // would turn behind the header.
  const { top, bottom } = useSafeAreaInsets()
  const { handleScroll, headerTopOpacity } = useFadingHeader()
  const { scrollableRef } = useAnchorProvider('security-description')
  return (
    <Layout keyboard customHeader testID={testID}>
      <Content
        ref={scrollableRef}
        scrollable
        onScroll={handleScroll}
        style={{ paddingBottom: footer ? 0 : bottom }}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            progressViewOffset={headerHeight + top}
            progressBackgroundColor={background}
          />
        }
      >
        <SecurityHeader securityId={securityId} />
        <View style={styles.blocks}>{children}</View>
      </Content>
      {footer}
      <FadingHeader title={title} backgroundOpacity={headerTopOpacity} containerStyle={styles.headerLayer} />
    </Layout>
  )
}

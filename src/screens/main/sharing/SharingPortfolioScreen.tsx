/*
 * Puts together the outline page of one portfolio: the link switch, the texts, the tabs, the share
 * footer and the sheet that edits the texts. The data and the loads come from useSharingPortfolio,
 * and texts saved in the sheet go back to it through handleChangeSharingData. The share address
 * alone decides whether the switch and the footer count sharing as on. Until the status is known,
 * a loading or failure view stands in for the outline.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header, LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { Metrics } from '@/theme'
import { Anchor, Content, Layout, RefreshControl, useAnchorProvider } from '@/ui'
import { Description } from './Description'
import { EditPortfolioSharingSheet } from './edit/EditPortfolioSharingSheet'
import { OutlineTabs } from './outline/OutlineTabs'
import { PortfolioSharingToggle } from './PortfolioSharingToggle'
import { ShareFooter } from './ShareFooter'
import { useSharingPortfolio } from './useSharingPortfolio'

const { grid, margin } = Metrics

/**
 * Names the switch as a place to scroll to. The Anchor and the scroll must use the same name, or a
 * press on the disabled share button leads nowhere.
 */
const toggleAnchor = 'portfolio-sharing-toggle'

const styles = StyleSheet.create({ outline: { padding: margin, paddingBottom: grid * 8, gap: grid * 6 } })

/** What anybody with the link sees of a portfolio: weights, and not a single pound. */
export const SharingPortfolioScreen = ({ route }: ScreenProps<'SharingPortfolioScreen'>) => {
  const { portfolioId } = route.params
  const {
    sharingData,
    status,
    retry,
    shareUrl,
    isRefreshFetching,
    handleRefresh,
    handleChangeSharingData,
    handleShare,
  } = useSharingPortfolio(portfolioId)
  const { scrollableRef, scrollToAnchor } = useAnchorProvider('sharing-portfolio')
  // The sheet is mounted whatever the status is, but the press that opens it is rendered only once
  // the outline is known.
  const editSheetRef = useRef<BottomSheetHandle>(null)
  // Both texts can be missing, for one before the first load. As empty strings they keep the
  // sheet's form fields defined, and an empty description brings up the card for adding one.
  const title = sharingData.title ?? ''
  const description = sharingData.description ?? ''
  const isEnabled = Boolean(shareUrl)
  return (
    <Layout testID="sharing-screen">
      <Header title="Portfolio outline" hasBackButton />
      <Content
        ref={scrollableRef}
        scrollable
        hasTransparentFooter
        refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
      >
        <Anchor name={toggleAnchor}>
          <PortfolioSharingToggle portfolioId={portfolioId} isEnabled={isEnabled} />
        </Anchor>
        <View style={styles.outline}>
          {status === 'known' ? (
            <>
              <Description
                name={title}
                description={description}
                onEdit={() => editSheetRef.current?.present()}
              />
              <OutlineTabs portfolioId={portfolioId} outline={sharingData} />
            </>
          ) : (
            <LoadFailure isLoading={status === 'loading'} onRetry={retry} />
          )}
        </View>
      </Content>
      <ShareFooter
        isEnabled={isEnabled}
        onShare={handleShare}
        onDisabledPress={() => scrollToAnchor({ name: toggleAnchor })}
      />
      <EditPortfolioSharingSheet
        ref={editSheetRef}
        {...{ portfolioId, title, description }}
        onChange={handleChangeSharingData}
      />
    </Layout>
  )
}

/*
 * Shows the unsaved weights broken down three ways and lets the client save them, cancel, or look
 * into one entry. State and handlers come from `useDIYPortfolioReview`; the screen shares them out
 * between the tabs, the footer and the sheet. A press on an entry in a tab goes through
 * `handleOpenDraftHolding`, which fills `draftHolding` and presents the one sheet at the bottom of
 * the layout. When the breakdown is missing, `LoadFailure` takes the place of all three panes.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Header, LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, SegmentedControl, SegmentedControlContent } from '@/ui'
import { DraftHoldingSheet } from '../draftHolding/DraftHoldingSheet'
import { Holdings } from './Holdings'
import { Regions } from './Regions'
import { Sectors } from './Sectors'
import { useDIYPortfolioReview } from './useDIYPortfolioReview'

const { grid, margin } = Metrics

/**
 * The order counts: the panes below compare `activeTabIndex` with 0, 1 and 2, so a tab moved here
 * must move there too.
 */
const tabs = ['Regions', 'Sectors', 'Holdings']

const styles = StyleSheet.create({
  tabs: { marginHorizontal: margin, marginVertical: grid * 2 },
  pane: { flex: 1 },
  content: { padding: margin },
  footer: { paddingTop: grid * 2 },
})

/** The list of one tab. It keeps its place while another tab shows. */
const Pane = ({ active, children }: { active: boolean; children: ReactNode }) => (
  <SegmentedControlContent active={active} style={styles.pane}>
    <Content scrollable style={styles.content}>
      {children}
    </Content>
  </SegmentedControlContent>
)

/** What the new weights come down to in regions, sectors and companies, before they are saved. */
export const DIYPortfolioReviewScreen = ({ route }: ScreenProps<'DIYPortfolioReviewScreen'>) => {
  const { portfolioId } = route.params
  const {
    draftHoldingSheetRef,
    isIO,
    isNewPortfolio,
    activeTabIndex,
    setActiveTabIndex,
    draftAnalytics,
    isMissing,
    isLoading,
    draftHolding,
    handleRetry,
    handleSave,
    handleCancel,
    handleOpenDraftHolding,
    handleResetDraftHolding,
  } = useDIYPortfolioReview(portfolioId)
  // What the three lists have in common; each adds only its own `items`.
  const tab = { portfolioId, isNewPortfolio, handleOpenDraftHolding }
  // The footer and the sheet stand outside the `isMissing` choice, so saving waits only for
  // `isIO`, and the sheet's ref stays attached whichever tab shows. Before the first press
  // `draftHolding` is undefined, and spreading it adds no props.
  return (
    <Layout>
      <Header
        title="Equity look-through"
        hasBackButton
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      <SegmentedControl
        tabs={tabs}
        selectedTabIndex={activeTabIndex}
        selectTab={setActiveTabIndex}
        style={styles.tabs}
      />
      {isMissing ? (
        <LoadFailure isLoading={isLoading} onRetry={handleRetry} />
      ) : (
        <>
          <Pane active={activeTabIndex === 0}>
            <Regions items={draftAnalytics.regions} {...tab} />
          </Pane>
          <Pane active={activeTabIndex === 1}>
            <Sectors items={draftAnalytics.sectors} {...tab} />
          </Pane>
          <Pane active={activeTabIndex === 2}>
            <Holdings items={draftAnalytics.equities} {...tab} />
          </Pane>
        </>
      )}
      <Footer type="paper" style={styles.footer}>
        <Button title="Save and continue" block loading={isIO} disabled={isIO} onPress={handleSave} />
      </Footer>
      <DraftHoldingSheet ref={draftHoldingSheetRef} {...draftHolding} onDismiss={handleResetDraftHolding} />
    </Layout>
  )
}

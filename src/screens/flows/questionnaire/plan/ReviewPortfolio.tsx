/*
 * Shows the recommended portfolio and lets the client adjust and save its plan.
 * `useReviewPortfolio` holds the form, the tab and the saving; the anchor provider tracks the
 * scrolling. The two meet at the chart: `Performance` reports whether it is in view, and the
 * footer offers a button that scrolls to it when an updated projection is out of sight.
 */
import { Platform, StyleSheet, View } from 'react-native'
import { riskNote } from '@/components'
import { getPortfolioKey } from '@/store'
import { Metrics } from '@/theme'
import {
  Button,
  Content,
  Footer,
  Heading,
  Layout,
  SegmentedControl,
  SmallPrint,
  useAnchorProvider,
} from '@/ui'
import { Allocation } from './Allocation'
import { chartAnchor, Performance } from './Performance'
import type { ReviewPortfolioProps } from './useReviewPortfolio'
import { Tabs, useReviewPortfolio } from './useReviewPortfolio'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  frame: { flex: 1 },
  page: {
    padding: margin,
    gap: grid * 5,
    // Always a little too high: a page that can't scroll leaves each finger to the slider below, which jumps there.
    minHeight: Platform.OS === 'android' ? '100.2%' : undefined,
  },
  note: { marginBottom: margin },
  hint: { alignSelf: 'center' },
})

/**
 * The order matters: the place of the pressed label becomes `activeTabIndex`, which is compared
 * with `Tabs.AllocationTab` below.
 */
const tabs = ['Performance', 'Allocation']

/** The last page of the questionnaire: the recommended portfolio, and the plan that the client sets for it. */
export const ReviewPortfolio = (props: ReviewPortfolioProps) => {
  const { portfolio } = props
  // What isn't named here is gathered in `footer`: the states and the handler of the buttons at
  // the bottom.
  const { activeTabIndex, setActiveTab, control, preset, isDefaultPortfolio, setAnchorVisible, ...footer } =
    useReviewPortfolio(props)
  // The key is made from the portfolio's id, so the anchors belong to this portfolio's page.
  const { scrollableRef, handleScroll, handleScrollableLayout, scrollToAnchor } = useAnchorProvider(
    getPortfolioKey(portfolio.id),
  )
  // Both tabs get the same three props. `preset` comes from the hook and not from the portfolio,
  // so a risk chosen on one tab also counts on the other.
  const plan = { portfolio, preset, control }
  // A default pension has no tabs: it goes straight to the allocation whatever `activeTabIndex`
  // says, and shows no risk note. The hint and "Continue" stand in the footer, outside the
  // scrolled content, so they can be reached from any scroll position.
  return (
    <Layout keyboard>
      {/* The footer lies over the page, and would lie under the keyboard without this frame. */}
      <View style={styles.frame}>
        <Content
          ref={scrollableRef}
          scrollable
          hasTransparentFooter
          onLayout={handleScrollableLayout}
          onScroll={handleScroll}
          style={styles.page}
        >
          <Heading size={18} align="center">
            {isDefaultPortfolio
              ? "You've selected Brimvale's Darerudoz pension portfolio"
              : 'This is your selected portfolio'}
          </Heading>
          {!isDefaultPortfolio && (
            <SegmentedControl tabs={tabs} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />
          )}
          {isDefaultPortfolio || activeTabIndex === Tabs.AllocationTab ? (
            <Allocation {...plan} />
          ) : (
            <Performance {...plan} onVisibilityChange={setAnchorVisible} />
          )}
          {!isDefaultPortfolio && <SmallPrint style={styles.note}>{riskNote}</SmallPrint>}
        </Content>
        <Footer type="transparent" hasFade>
          {footer.hasUnseenProjection && (
            <Button
              title="Projections updated ↓"
              type="secondary"
              size="small"
              rounded
              onPress={() => scrollToAnchor({ name: chartAnchor })}
              style={styles.hint}
            />
          )}
          <Button
            title="Continue"
            block
            loading={footer.isSaving}
            disabled={!footer.canContinue}
            onPress={footer.handleContinue}
          />
        </Footer>
      </View>
    </Layout>
  )
}

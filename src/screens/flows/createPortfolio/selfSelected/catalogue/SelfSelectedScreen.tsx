/*
 * Draws the catalogue page: a banner, a description that can be unfolded, stories, and a card for
 * each self-selected preset in the store. The state and the handlers come from
 * useSelfSelectedScreen, so the component itself holds none. A press on a card passes that
 * preset's id to handleSelect, which reports it to the flow as the next step.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Header, SelfSelectedPresetCard, Stories } from '@/components'
import { PromoText } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Content, Heading, Layout, Marker, Picture, TextLink } from '@/ui'
import { useSelfSelectedScreen } from './useSelfSelectedScreen'

const { grid, margin } = Metrics

/**
 * A function of the theme rather than a fixed sheet, because the banner takes its background from
 * the theme's colours.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: margin },
    banner: {
      height: grid * 40,
      alignItems: 'flex-end',
      padding: margin,
      borderRadius: grid * 2.5,
      overflow: 'hidden',
      backgroundColor: colors.selfSelectedPortfolio,
    },
    titleRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    listTitle: { marginTop: margin },
  })

/** The whole Morrowfold range. */
export const SelfSelectedScreen = () => {
  // isShowAllActive is true while the text is still cut short, so it governs the "Show more" link,
  // not the full text. Once handleShowAll has run, the link goes and nothing on this page folds
  // the text again.
  const {
    presets,
    canGoBack,
    isShowAllActive,
    displayedDescription,
    handleShowAll,
    handleSelect,
    handleCancel,
  } = useSelfSelectedScreen()
  const { selfSelectedPortfolio } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  // The inset lets the last card scroll clear of the system's bar at the bottom. paddingBottom
  // replaces the bottom part of the page's own padding, so margin has to be added back: an inset
  // of 34 gives 34 + margin.
  const { bottom } = useSafeAreaInsets()
  return (
    <Layout>
      <Header hasBackButton={canGoBack} rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={[styles.page, { paddingBottom: bottom + margin }]}>
        <View style={styles.banner}>
          <Picture
            source="screens.main.portfolio.selfSelectedBanner"
            contentPosition="left bottom"
            style={StyleSheet.absoluteFill}
          />
          <PromoText size={20} weight="semibold">
            Picked by you
          </PromoText>
          <PromoText weight="semibold">Managed by Brimvale</PromoText>
        </View>
        <View style={styles.titleRow}>
          <Heading size={48}>Morrowfold</Heading>
          <Marker title="New" tintColor={selfSelectedPortfolio} />
        </View>
        <Typography size={14}>
          {displayedDescription}
          {isShowAllActive && (
            <>
              {' '}
              <TextLink onPress={handleShowAll}>Show more</TextLink>
            </>
          )}
        </Typography>
        <Stories scope="portfolio" query={{ group: 'collection-self-selected' }} emptyStoriesMode="hidden" />
        <Heading size={32} style={styles.listTitle}>
          Portfolios
        </Heading>
        {presets.map((preset) => (
          <SelfSelectedPresetCard key={preset.id} preset={preset} onPress={() => handleSelect(preset.id)} />
        ))}
      </Content>
    </Layout>
  )
}

/*
 * Lays out the page of one preset, from the banner and key facts to the chart and the breakdown,
 * with an "Invest now" button in the footer. useSelfSelectedPresetScreen fetches the history and
 * the analytics; Chart and PresetBreakdown do not get them as props but read them from the store
 * by presetId. Pressing the button either moves the flow on or opens the ServiceUnavailableSheet
 * through its ref.
 */
import { StyleSheet, View } from 'react-native'
import { KeyFeaturesRow, PresetBanner, SelfSelectedCards, Stories } from '@/components'
import type { ScreenProps } from '@/services'
import { toFinite } from '@/services'
import { ServiceUnavailableSheet } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Heading, Layout, MarkdownRenderer } from '@/ui'
import { Chart } from './Chart'
import { PresetBreakdown } from './PresetBreakdown'
import { SelfSelectedPresetHeader } from './SelfSelectedPresetHeader'
import { useSelfSelectedPresetScreen } from './useSelfSelectedPresetScreen'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 8 }, block: { gap: grid * 3 } })

/** One Morrowfold portfolio, before the client invests in it. */
export const SelfSelectedPresetScreen = ({ route }: ScreenProps<'SelfSelectedPresetScreen'>) => {
  const { presetId } = route.params
  // preset may be undefined, hence the optional access below. isDataFetched speaks for the history
  // and analytics requests, not for the preset itself, and is inverted into the chart's fetching
  // flag.
  const { preset, isDataFetched, temporaryBlockedSheetRef, handleInvest, handleCancel } =
    useSelfSelectedPresetScreen({ presetId })
  // Two pairs of settings belong together: customHeader with the header drawn here, and
  // hasTransparentFooter with the transparent Footer.
  return (
    <Layout keyboard customHeader>
      <SelfSelectedPresetHeader title={preset?.title} onCancel={handleCancel} />
      <Content scrollable hasTransparentFooter testID="preset-screen">
        <PresetBanner preset={preset} />
        <View style={styles.page}>
          <SelfSelectedCards preset={preset} />
          <Stories
            scope="portfolio"
            query={{ group: 'collection-self-selected' }}
            emptyStoriesMode="hidden"
          />
          <View style={styles.block}>
            <Heading>Details</Heading>
            <MarkdownRenderer>{preset?.description}</MarkdownRenderer>
          </View>
          <View style={styles.block}>
            <Heading size={20}>Key information</Heading>
            <KeyFeaturesRow preset={preset} />
          </View>
          <Chart presetId={presetId} performance={toFinite(preset?.twr) ?? 0} fetching={!isDataFetched} />
          <PresetBreakdown presetId={presetId} />
        </View>
      </Content>
      <Footer type="transparent" hasFade>
        <Button title="Invest now" block onPress={handleInvest} />
      </Footer>
      <ServiceUnavailableSheet ref={temporaryBlockedSheetRef} service="Morrowfold" />
    </Layout>
  )
}

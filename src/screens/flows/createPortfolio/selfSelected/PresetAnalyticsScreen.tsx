/*
 * Shows the full breakdown of one preset under its title and a line on how it is managed. It
 * fetches nothing: the title, regions and sectors are read from the store by presetId. The rest of
 * the route's params choose how the breakdown opens.
 */
import { StyleSheet, View } from 'react-native'
import { FullBreakdown } from '@/components'
import { useAppSelector } from '@/hooks'
import type { ScreenProps } from '@/services'
import { getPreset } from '@/store'
import type { Theme } from '@/theme'
import { iconStyles, Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading, Layout, Picture } from '@/ui'
import { usePresetSlices } from './usePresetSlices'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    top: { padding: margin, gap: grid * 2 },
    kind: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    kindText: { color: colors.contentOnBackgroundAdditional },
  })

/** All that a Morrowfold portfolio holds, as loaded by the preset's page, which lies below this screen. */
export const PresetAnalyticsScreen = ({ route }: ScreenProps<'PresetAnalyticsScreen'>) => {
  // What is left in start goes to FullBreakdown as props, spread last so that it wins over the
  // slices. PresetBreakdown sends, for example, { presetId, initialTab:
  // AnalyticsPresetTabs.Regions }, which leaves just initialTab here.
  const { presetId, ...start } = route.params
  const styles = useStyleSheet(styleSheetCreator)
  const title = useAppSelector((state) => getPreset(state, presetId)?.title)
  const slices = usePresetSlices(presetId)
  return (
    <Layout testID="preset-analytics-screen">
      <View style={styles.top}>
        <Heading size={32}>{title}</Heading>
        <View style={styles.kind}>
          <Picture source="components.portfolioType.managed" style={iconStyles.size24} />
          <Typography size={14} style={styles.kindText}>
            Picked by you, managed by BV
          </Typography>
        </View>
      </View>
      <FullBreakdown subject={{ type: 'preset', analyticSubjectId: presetId }} {...slices} {...start} />
    </Layout>
  )
}

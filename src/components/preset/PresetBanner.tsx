import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ band: { height: Metrics.grid * 25, backgroundColor: colors.selfSelectedPortfolio } })

/** The band at the top of a Morrowfold portfolio's page. */
export const PresetBanner = ({ preset }: { preset?: Preset | null }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.band}>
      <Image
        accessibilityLabel=""
        source={preset?.banner}
        contentFit="contain"
        contentPosition="right"
        cachePolicy="memory-disk"
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}

/*
 * Shows a heading with a row for the key features document; the press handler for self-managed
 * portfolios comes from the shared links hook.
 */
import { StyleSheet, View } from 'react-native'
import { KeyFeaturesRow } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 3 } })

export const KeyInformation = () => {
  const { handleDIYKeyFeaturesDocument } = useBrimvaleLinks()
  return (
    <View style={styles.block}>
      <Heading size={20}>Key information</Heading>
      <KeyFeaturesRow onPress={handleDIYKeyFeaturesDocument} />
    </View>
  )
}

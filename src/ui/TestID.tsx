import { Platform, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ marker: { position: 'absolute', top: 0, left: 0, width: 1, height: 1 } })

/** An invisible mark by which tests know a screen. Browsers allow no label without a role. */
export const TestID = ({ id }: { id: string }) => (
  <View
    accessible
    accessibilityLabel={Platform.OS === 'web' ? undefined : id}
    testID={id}
    style={styles.marker}
  />
)

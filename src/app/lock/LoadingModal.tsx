import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/ui'

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } })

/** The first load after a sign-in; it ends also when parts of it fail. */
export const LoadingModal = () => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.centre}>
    <Spinner />
  </View>
)

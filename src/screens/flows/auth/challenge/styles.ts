/*
 * Here flexGrow with justifyContent centres a short page in the scroll view, while a longer one
 * grows past it and scrolls.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'

const { grid, margin } = Metrics

/** What the screens of the second step share. */
export const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 4 },
  buttons: { marginTop: grid * 4, gap: grid * 2 },
  centred: { alignSelf: 'center' },
  picture: { width: grid * 45, height: grid * 45, alignSelf: 'center' },
})

import { Platform, StyleSheet, Text, View } from 'react-native'
import type { Priority } from '@/device'
import { useAnnouncement } from '@/device'

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})

/** Invisible: screen readers say the text, and say it again whenever it changes. */
export const Announcement = ({ text, priority }: { text: string; priority?: Priority }) => {
  useAnnouncement(text, priority)
  // A browser announces nothing on request, only what changes in the page.
  if (Platform.OS !== 'web') return null
  return (
    <View role="status" style={styles.unseen}>
      <Text>{text}</Text>
    </View>
  )
}

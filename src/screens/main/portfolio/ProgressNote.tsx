import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      gap: grid * 2,
      padding: grid * 3,
      borderRadius: grid * 2,
      backgroundColor: colors.cardBackground,
    },
    text: { flex: 1, justifyContent: 'center' },
  })

/** What a coloured panel has to say about its current step. */
export const ProgressNote = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.box}>
      {icon}
      <View style={styles.text}>{children}</View>
    </View>
  )
}

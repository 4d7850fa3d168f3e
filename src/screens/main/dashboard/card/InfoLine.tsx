/*
 * Frames a short notice, with an optional icon before it, in a box no wider than its content. The
 * caller picks the border's colour.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'

const { grid } = Metrics

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: grid,
    paddingVertical: grid,
    paddingHorizontal: grid * 2,
    borderWidth: 1,
    borderRadius: 10,
  },
  text: { flexShrink: 1 },
})

/**
 * Without a color the text keeps the one that Typography gives it; an empty string counts as none.
 */
type InfoLineProps = { text: string; color?: string; borderColor: string; icon?: ReactNode }

/** Something that goes on in a portfolio, in one line on its card. */
export const InfoLine = ({ text, color, borderColor, icon }: InfoLineProps) => (
  <View style={[styles.box, { borderColor }]}>
    {icon}
    <Typography size={14} lineHeight="small" style={[styles.text, color ? { color } : undefined]}>
      {text}
    </Typography>
  </View>
)

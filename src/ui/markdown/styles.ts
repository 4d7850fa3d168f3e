/*
 * Builds the styles for rendered Markdown, one entry for each kind of block or inline mark, from
 * the theme's colours and the shared metrics. The font pairs and the video size hold no colour, so
 * they are worked out once on loading; the rest is put together on each call of
 * `styleSheetCreator`.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics } from '@/theme'

const { grid, margin, window } = Metrics

const medium = { fontFamily: 'Roboto_500Medium', fontWeight: '500' } as const
const regular = { fontFamily: 'Roboto_400Regular', fontWeight: '400' } as const

/**
 * A 16:9 frame that fills the window between its two margins: a width of 390 and a margin of 16
 * would give 358 by 201.375.
 */
const videoSize = { width: window.width - margin * 2, height: ((window.width - margin * 2) * 9) / 16 }

export const styleSheetCreator = ({ colors }: Theme) => {
  const title = { ...medium, color: colors.contentOnBackground }
  const text = { ...regular, fontSize: 14, lineHeight: 22, color: colors.contentOnBackgroundAdditional }
  // Headings 4 to 6 use this object as it is, and heading 3 adds margins to it: a change here
  // shows in all four.
  const small = { ...title, fontSize: 16, lineHeight: 24 }
  return StyleSheet.create({
    heading1: { ...title, fontSize: 24, lineHeight: 28 },
    heading2: { ...title, fontSize: 24, lineHeight: 28 },
    heading3: { ...small, marginTop: margin, marginBottom: grid },
    heading4: small,
    heading5: small,
    heading6: small,
    paragraph: { ...text, marginTop: grid * 2 },
    text,
    list: { marginTop: grid * 2 },
    item: { flexDirection: 'row' },
    marker: { ...text, minWidth: grid * 5 },
    itemText: { flex: 1 },
    quote: {
      marginTop: grid * 2,
      paddingBottom: grid * 2,
      paddingLeft: grid * 3,
      borderLeftWidth: 2,
      borderLeftColor: colors.border,
    },
    rule: { marginTop: margin, borderTopWidth: 1, borderTopColor: colors.border },
    link: { color: colors.contentOnBackgroundPrimary, textDecorationLine: 'none' },
    strong: medium,
    em: { fontStyle: 'italic' },
    del: { textDecorationLine: 'line-through' },
    video: { ...videoSize, marginTop: grid * 2, backgroundColor: 'transparent' },
  })
}

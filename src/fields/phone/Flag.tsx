/*
 * Shows a country beside its entry as a flag, or in a browser as its two capital letters in a
 * tinted box. The sign is worked out from the country's letters, so there are no pictures to keep.
 */
import { Platform, StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { width: grid * 7, marginHorizontal: margin, alignItems: 'center' },
    flag: { fontSize: 24 },
    letters: {
      width: '100%',
      paddingVertical: 2,
      borderRadius: grid,
      overflow: 'hidden',
      backgroundColor: colors.primarySurface10,
      color: colors.contentOnBackgroundPrimary,
    },
  })

/** Two letters spell a flag. Many computers have no such signs: a browser shows the letters. */
export const Flag = ({ iso2 }: { iso2: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const letters = iso2.toUpperCase()
  // The sum is right for capital letters only, hence toUpperCase before it. "G" is 0x47, and
  // 0x1f1a5 + 0x47 is 0x1f1ec, the regional sign for G; two such signs side by side are drawn as
  // one flag.
  const flag = String.fromCodePoint(...[...letters].map((letter) => 0x1f1a5 + letter.charCodeAt(0)))
  return (
    <View aria-hidden style={styles.box}>
      {Platform.OS === 'web' ? (
        <Typography size={12} lineHeight="small" weight="semibold" align="center" style={styles.letters}>
          {letters}
        </Typography>
      ) : (
        <Text allowFontScaling={false} style={styles.flag}>
          {flag}
        </Text>
      )}
    </View>
  )
}

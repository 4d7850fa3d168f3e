import { StyleSheet } from 'react-native'
import type { Theme, TypographyProps } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ link: { color: colors.contentOnBackgroundPrimary } })

/** Some words of a sentence that lead somewhere. */
export const TextLink = (props: Omit<TypographyProps, 'style'>) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <Typography accessibilityRole="link" size={14} {...props} style={styles.link} />
}

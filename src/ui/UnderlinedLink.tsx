import { StyleSheet } from 'react-native'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })

/** A `TextLink` in the colour of its sentence. */
export const UnderlinedLink = ({ style, ...rest }: TypographyProps) => (
  <Typography accessibilityRole="link" size={14} {...rest} style={[styles.link, style]} />
)

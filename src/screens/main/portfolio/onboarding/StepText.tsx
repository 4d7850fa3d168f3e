import { StyleSheet } from 'react-native'
import { Typography } from '@/theme'

interface StepTextProps {
  text?: string
  linkTitle?: string
  /** Opens the article that says more. */
  link?: () => unknown
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })

export const StepText = ({ text, linkTitle = 'Learn more', link }: StepTextProps) => (
  <Typography size={14}>
    {text}
    {link && ' '}
    {link && (
      <Typography accessibilityRole="link" size={14} onPress={() => link()} style={styles.link}>
        {linkTitle}
      </Typography>
    )}
  </Typography>
)

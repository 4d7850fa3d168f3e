import { StyleSheet } from 'react-native'
import { browser } from '@/device'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ link: { color: colors.contentOnBackgroundPrimary } })

/** A page of the government's site, inside a text. Without a title it shows the page's address. */
export const GovernmentLink = ({ path, title }: { path: string; title?: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const address = `https://www.gov.uk/${path}`
  return (
    <Typography accessibilityRole="link" size={14} onPress={() => browser.open(address)} style={styles.link}>
      {title ?? address}
    </Typography>
  )
}

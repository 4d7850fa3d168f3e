/*
 * Draws a link according to what `readLink` makes of its target, and opens pages through the
 * device's browser.
 */
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { browser } from '@/device'
import { useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../Icon'
import { readLink } from './readLink'
import { styleSheetCreator } from './styles'

/** A link in running text; an arrow marks a page outside the platform. */
export const MarkdownLink = ({ href, children }: { href: string; children: ReactNode }) => {
  const { primary } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  const link = readLink(href)
  // The words stay readable, but there is nothing to press.
  if (link.kind === 'none') return <Text>{children}</Text>
  // `MarkdownParagraph` takes videos out before it draws text, as a text can't hold a player.
  if (link.kind === 'video') return null
  return (
    <Text accessibilityRole="link" onPress={() => browser.open(link.url)} style={styles.link}>
      {children}
      {link.isOutside && <Icon size={16} source="arrowAngle" tintColor={primary} />}
    </Text>
  )
}

/*
 * Lays out a message for use inside a sheet: an optional icon, a centred title, an optional
 * element under it, and the text. It scrolls when the message is longer than the room, and takes
 * its bottom padding from the footer hook.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'

interface SheetMessageProps {
  /**
   * Limited to the icons that exist at 64, the size it is drawn at.
   */
  icon?: IconName<64>
  title: string
  /**
   * Drawn between title and text without a text component around it, so a bare string would fail
   * in React Native.
   */
  underTitle?: ReactNode
  /**
   * Wrapped in Typography, so this is meant for text and parts of text.
   */
  children: ReactNode
  /** Of the text. */
  align?: 'left' | 'center'
}

const { grid, margin } = Metrics

/**
 * With flexGrow the content fills at least the whole height, which is what lets a short message
 * sit in the middle. A longer one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: margin, paddingTop: margin },
  icon: { alignSelf: 'center', marginBottom: grid * 6 },
  title: { marginBottom: margin * 2 },
})

/** What a full-height sheet has to say, in the middle between its header and its footer. */
export const SheetMessage = ({ icon, title, underTitle, children, align = 'center' }: SheetMessageProps) => {
  const { primary } = useTheme().theme.colors
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: contentMarginBottom }]}>
      {icon && <Icon size={64} source={icon} tintColor={primary} style={styles.icon} />}
      <Heading align="center" style={styles.title}>
        {title}
      </Heading>
      {underTitle}
      <Typography align={align}>{children}</Typography>
    </BottomSheetScrollView>
  )
}

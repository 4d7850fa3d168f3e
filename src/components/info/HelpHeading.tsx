/*
 * Sets a heading and a Help icon side by side in one row. The title stays with the heading and
 * isn't passed on to Help, so the icon is read out as "More information" and the sheet gets its
 * content alone.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme'
import { Heading } from '../../ui/Heading'
import type { HelpProps } from './Help'
import { Help } from './Help'

type HelpHeadingProps = Pick<HelpProps, 'content'> & { title: string; style?: StyleProp<ViewStyle> }

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })

/** The title over some options, with the icon that explains them. */
export const HelpHeading = ({ title, content, style }: HelpHeadingProps) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  return (
    <View style={[styles.row, style]}>
      <Heading size={18}>{title}</Heading>
      <Help content={content} iconColor={contentOnBackgroundMinor} />
    </View>
  )
}

/*
 * Sets an icon beside a text that takes the remaining width and wraps there. Without an
 * `iconColor` the icon gets the theme's `contentOnBackground`.
 */
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon } from './Icon'

type NoticeProps = ViewProps & { icon: IconName<24>; text: string; size?: number; iconColor?: string }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
  // As high as the icon, so that a single line is level with its middle.
  text: { flex: 1, minHeight: 24, justifyContent: 'center', marginLeft: Metrics.grid * 3 },
})

/**
 * `style` is kept out of `rest` and merged after the row's own, so a caller can change single
 * values without losing the row layout.
 */
export const Notice = ({ icon, text, size = 12, iconColor, style, ...rest }: NoticeProps) => {
  const { contentOnBackground } = useTheme().theme.colors
  return (
    <View {...rest} style={[styles.row, style]}>
      <Icon size={24} source={icon} tintColor={iconColor ?? contentOnBackground} />
      <View style={styles.text}>
        <Typography size={size}>{text}</Typography>
      </View>
    </View>
  )
}

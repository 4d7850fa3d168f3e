/*
 * Pairs a small icon button with the sheet that it opens, so a caller needs to give only the
 * content. The sheet is opened through a ref, either the caller's or one made here.
 */
import type { RefObject } from 'react'
import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, useTheme } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import type { HelperSheetProps } from '../../sheets/info/HelperSheet'
import { HelperSheet } from '../../sheets/info/HelperSheet'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

export type HelpProps = Pick<HelperSheetProps, 'title' | 'content'> & {
  /** Of the sheet, for a caller that also opens it from elsewhere. */
  ref?: RefObject<BottomSheetHandle | null>
  /**
   * The name has to exist in both sizes, because `iconSize` is chosen independently of it.
   */
  iconName?: IconName<16> & IconName<24>
  iconSize?: 16 | 24
  iconColor?: string
  style?: StyleProp<ViewStyle>
  /** Draws the icon, but leaves the press to the element around it. */
  disabled?: boolean
}

const styles = StyleSheet.create({ area: { marginLeft: Metrics.grid } })

/** The icon that explains what it stands beside. */
export const Help = ({
  ref,
  title,
  content,
  iconName = 'info',
  iconSize = 16,
  iconColor,
  style,
  disabled = false,
}: HelpProps) => {
  const { colors } = useTheme().theme
  const ownRef = useRef<BottomSheetHandle>(null)
  // The own ref is created even when the caller passes one, since hooks must run on every render.
  // The sheet and the press below have to share the chosen ref, or the press would open nothing.
  const sheetRef = ref ?? ownRef
  const icon = (
    <Icon size={iconSize} source={iconName} tintColor={iconColor ?? colors.contentOnBackgroundAdditional} />
  )
  // The sheet is mounted even when the icon is disabled, so a caller who holds the ref can still
  // present it. `hitSlop` widens the area for a finger without moving the layout.
  return (
    <>
      <Touchable
        accessibilityLabel={title ? `About: ${title}` : 'More information'}
        android_ripple={{ color: colors.contentOnBackgroundMuted, borderless: true }}
        disabled={disabled}
        hitSlop={Metrics.margin}
        onPress={() => sheetRef.current?.present()}
        style={[styles.area, style]}
      >
        {icon}
      </Touchable>
      <HelperSheet ref={sheetRef} title={title} content={content} />
    </>
  )
}

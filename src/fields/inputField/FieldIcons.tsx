import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Platform, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { getPicture, PictureView } from '@/theme'
import { keepFocus } from '../../ui/keepFocus'
import { Touchable } from '../../ui/Touchable'

type FieldIconsProps = {
  /** The field's own theme: on a coloured surface it is light, whatever the app's is. */
  theme: Theme
  /** Absent in a field that takes no input. */
  isClearable?: boolean
  onClear: () => void
  /** Whether the field has the focus. */
  isFocused: boolean
  rightIcon?: ReactElement
  rightIconLabel?: string
  onPressRightIcon?: () => void
  style: StyleProp<ViewStyle>
  testID?: string
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0, pointerEvents: 'none' },
})

/** At the right end of a field: the cross that empties it, then the field's own icon. */
export const FieldIcons = ({
  theme,
  isClearable,
  onClear,
  isFocused,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  style,
  testID = '',
}: FieldIconsProps) => (
  <View style={style}>
    {isClearable !== undefined && (
      <Touchable
        {...keepFocus}
        accessibilityLabel="Clear"
        aria-hidden={!isClearable}
        tabIndex={-1}
        disabled={!isClearable}
        hitSlop={rightIcon ? { top: 15, bottom: 15, left: 15, right: 8 } : 15}
        onPress={onClear}
        style={[styles.icon, !isClearable && styles.hidden]}
        testID={`clear-text-${testID}`}
      >
        <PictureView
          source={getPicture('components.inputField.clearText', theme)}
          contentFit="contain"
          style={styles.icon}
        />
      </Touchable>
    )}
    {rightIcon && onPressRightIcon ? (
      <Touchable
        {...keepFocus}
        // After a typed text Tab leads to the next field, and Shift+Tab back to the icon.
        {...(Platform.OS === 'web' && isFocused && { tabIndex: -1 })}
        accessibilityLabel={rightIconLabel}
        hitSlop={{ top: 15, bottom: 15, left: 8, right: 15 }}
        onPress={onPressRightIcon}
        style={styles.icon}
      >
        {rightIcon}
      </Touchable>
    ) : (
      rightIcon
    )}
  </View>
)

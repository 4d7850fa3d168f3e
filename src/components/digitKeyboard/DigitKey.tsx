/*
 * Draws one key of the keypad, with a round face that is tinted while pressed and shows either a
 * picture or the label. A key without `onPress` is only an empty space of the same width.
 */
import type { Ref } from 'react'
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'

type DigitKeyProps = Pick<ViewProps, 'onTouchStart'> & {
  /**
   * Travels with the touch handlers to the pressable element, so it is not attached when the key
   * is empty.
   */
  ref?: Ref<View>
  label: string
  /** What a screen reader says in place of the label. */
  name?: string
  icon?: PicturePath
  /** Without it the key can't be pressed. */
  onPress?: () => void
}

const { margin } = Metrics
const size = margin * 4

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    key: { flex: 1, alignItems: 'center' },
    face: { width: size, height: size, borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
    pressed: { backgroundColor: colors.primarySurface10 },
    icon: { width: margin * 2, height: margin * 2, top: 4 },
  })

export const DigitKey = ({ label, name = label, icon, onPress, ...touches }: DigitKeyProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Built from the label, not from the spoken name: the delete key is found as `digit-key-←`, and
  // the biometric key, whose label is empty, as `digit-key-`.
  const testID = `digit-key-${label}`
  // The space still takes its share of the row, which keeps the 0 in the middle when there is no
  // biometric key.
  if (!onPress) return <View style={styles.key} testID={testID} />
  return (
    <Touchable {...touches} accessibilityLabel={name} onPress={onPress} style={styles.key} testID={testID}>
      {({ pressed }) => (
        <View style={[styles.face, pressed && styles.pressed]}>
          {icon ? (
            <Picture source={icon} contentFit="contain" style={styles.icon} />
          ) : (
            // The key keeps its size, so its letters do too.
            <Typography size={32} lineHeight="small" align="center" maxFontSizeMultiplier={1.4}>
              {label}
            </Typography>
          )}
        </View>
      )}
    </Touchable>
  )
}

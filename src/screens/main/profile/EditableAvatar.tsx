/*
 * Shows the client's picture with an edit badge on its corner. The whole of it is one touchable,
 * so the badge needs no handler of its own.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

const { grid } = Metrics

/**
 * Negative offsets push the badge one grid step past the right and bottom edges of the touchable,
 * without taking up room in the layout.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    target: { marginBottom: grid * 2 },
    badge: {
      position: 'absolute',
      right: -grid,
      bottom: -grid,
      padding: grid * 1.5,
      borderRadius: grid * 4.5,
      backgroundColor: colors.secondary,
    },
  })

export const EditableAvatar = ({ onPress }: { onPress: () => void }) => {
  const { colors } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Touchable onPress={onPress} style={styles.target}>
      <Avatar size="big" label="Change your profile picture" />
      <View style={styles.badge}>
        <Icon size={24} source="edit" tintColor={colors.background} />
      </View>
    </Touchable>
  )
}

/*
 * Lays a menu over the whole screen, together with a copy of the element it belongs to. Its owner
 * holds the state: `visible` decides whether anything is drawn, and neither choosing an item nor
 * cancelling hides the menu by itself. The layers go from back to front: the dimming, a full-size
 * area that cancels when pressed, then the content, which lets touches beside its children through
 * to that area.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { Theme } from '@/theme'
import { getLineHeight, Metrics, useStyleSheet } from '@/theme'
import { ListItem } from '../listItem/ListItem'
import { Dimming } from '../modal/Dimming'
import { FullScreenModal } from '../modal/FullScreenModal'

/**
 * The title also serves as the React key, so two visible items of one menu must not share it.
 */
export interface MenuItem {
  title: string
  onPress: () => void
  visible: boolean
  tintColor?: string
  rightPart?: ReactNode
}

type ContextMenuModalProps = {
  visible: boolean
  /** What the menu is about: a copy of the element that was pressed. */
  children?: ReactNode
  menuItems: MenuItem[]
  /**
   * Called both for going back and for a press beside the menu.
   */
  onCancel?: () => void
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { flex: 1, justifyContent: 'center', padding: margin, gap: margin, pointerEvents: 'box-none' },
    list: {
      alignSelf: 'center',
      width: 196,
      borderRadius: grid * 2,
      // In the dark look the menu has the colour of the cards under it, so it needs an edge.
      borderWidth: 1,
      borderColor: colors.border,
      overflow: 'hidden',
      backgroundColor: colors.cardBackground,
    },
    row: { minHeight: grid * 11, paddingVertical: grid * 2 },
    title: { fontSize: 14, lineHeight: getLineHeight(14, 'small') },
  })

/**
 * One animation for the copy and the list, so that they grow together. It starts when they are
 * mounted, and because nothing is mounted while the menu is hidden, it plays at each opening.
 */
const grow = {
  animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 150,
}

/** The menu of a long press. It stays until its owner closes it. */
export const ContextMenuModal = ({ visible, children, menuItems, onCancel }: ContextMenuModalProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // This has to stay below the hook above, which must run on every render.
  if (!visible) return null
  // Hidden items are dropped before the rows are numbered, so that `isLast` falls on the last one
  // shown: of three items with the third hidden, the second has index 1 and counts as the last.
  const items = menuItems.filter((item) => item.visible)
  return (
    <FullScreenModal onBack={onCancel}>
      <Dimming opacity={0.5} />
      <Pressable accessibilityLabel="Close" onPress={onCancel} style={StyleSheet.absoluteFill} />
      <View style={styles.content}>
        <Animated.View style={grow}>{children}</Animated.View>
        <Animated.View accessibilityRole="menu" style={[styles.list, grow]}>
          {items.map(({ title, tintColor, rightPart, onPress }, index) => (
            <ListItem
              key={title}
              accessibilityRole="menuitem"
              title={title}
              titleStyle={[styles.title, tintColor ? { color: tintColor } : undefined]}
              rightPart={rightPart}
              border="solid"
              isLast={index === items.length - 1}
              contentContainerStyle={styles.row}
              onPress={onPress}
            />
          ))}
        </Animated.View>
      </View>
    </FullScreenModal>
  )
}

/*
 * Draws a pressable chip that, once something is chosen, can also be reset. `isSelected` decides
 * which look is taken, whether there is a frame, and whether the chip ends in an arrow or in a
 * divider and a cross. `Filter` and `Sort` supply the kind and the looks, their callers the title
 * and the handlers. Nothing is remembered here, so a reset shows only when the owner passes a new
 * `isSelected`.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { scenes } from '@/device'
import type { Theme } from '@/theme'
import { iconStyles, Metrics, Typography, useStyleSheet } from '@/theme'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import type { ChipLooks } from './chipStyles'

export interface ChipProps {
  /**
   * Also read out, alone or with the direction, and after "Reset" for the cross.
   */
  title: string
  /** A press on the chip. */
  onSelect: () => void
  /** A press on its cross. */
  onReset: () => void
  /**
   * Comes last in the container's list, so it wins over the look.
   */
  style?: StyleProp<ViewStyle>
}

type OwnProps = ChipProps & {
  /**
   * Part of the picture names, as in `components.sort.arrowDown`: a new kind needs its own
   * `arrowDown` and `cross`.
   */
  kind: 'filter' | 'sort'
  looks: ChipLooks
  isSelected: boolean
  leftPart?: ReactNode
  direction?: 'asc' | 'desc'
}

const { grid } = Metrics

/** For the cross. Not to the left, where a press belongs to the chip. */
export const resetHitSlop = { top: grid * 2, right: grid * 2, bottom: grid * 2 }

/**
 * A chip at its least height of eight grid units takes presses over about twelve. `FilterRow` pads
 * its chips by the same two units above and below, so a larger value here needs more padding
 * there.
 */
const hitSlop = { top: grid * 2, bottom: grid * 2 }

/**
 * Spoken after the title, since the picture alone tells a screen reader nothing: "Price" with
 * `asc` is read as "Price, low to high".
 */
const directions = { asc: 'low to high', desc: 'high to low' }

/**
 * At 320 points the chip stops growing. The content and the title may shrink, so a long title is
 * cut on its one line while the pictures keep their size.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: { flexDirection: 'row', minHeight: grid * 8, maxWidth: 320, borderRadius: grid },
    framed: { borderWidth: 1 },
    content: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: grid * 3 },
    beforeCross: { paddingRight: grid * 2 },
    leftPart: { marginRight: grid * 2 },
    title: { flexShrink: 1 },
    direction: { marginLeft: grid },
    arrow: { marginLeft: grid * 2 },
    divider: { alignSelf: 'stretch', width: 1, marginLeft: grid * 3, backgroundColor: colors.background },
    cross: { justifyContent: 'center', paddingRight: grid * 2 },
  })

/** The shape of `Filter` and `Sort`. The cross stands beside the chip's own button, where a screen reader finds it. */
export const Chip = ({
  kind,
  looks,
  title,
  isSelected,
  leftPart,
  direction,
  onSelect,
  onReset,
  style,
}: OwnProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const look = isSelected ? looks.selectedStyles : looks.baseStyles
  const handleReset = () => {
    // The arrow takes the place of the cross: a second tap would open the filter.
    scenes.change()
    onReset()
  }
  // The pictures take the title's colour and so follow the look. `as const` keeps 'contain' from
  // widening to `string` before the spread.
  const picture = { tintColor: look.title.color, contentFit: 'contain' } as const
  return (
    <View style={[styles.container, !isSelected && styles.framed, look.container, style]}>
      <Touchable
        accessibilityLabel={direction ? `${title}, ${directions[direction]}` : title}
        hitSlop={hitSlop}
        onPress={onSelect}
        style={[styles.content, isSelected && styles.beforeCross]}
      >
        {leftPart && <View style={styles.leftPart}>{leftPart}</View>}
        <Typography size={14} lineHeight="small" numberOfLines={1} style={[styles.title, look.title]}>
          {title}
        </Typography>
        {direction && (
          <Picture
            source={`components.sort.${direction}`}
            {...picture}
            style={[iconStyles.size16, styles.direction]}
          />
        )}
        {isSelected ? (
          <View style={styles.divider} />
        ) : (
          <Picture
            source={`components.${kind}.arrowDown`}
            {...picture}
            style={[iconStyles.size16, styles.arrow]}
          />
        )}
      </Touchable>
      {isSelected && (
        <Touchable
          accessibilityLabel={`Reset ${title}`}
          isWide={false}
          hitSlop={resetHitSlop}
          onPress={handleReset}
          style={styles.cross}
        >
          <Picture source={`components.${kind}.cross`} {...picture} style={iconStyles.size16} />
        </Touchable>
      )}
    </View>
  )
}

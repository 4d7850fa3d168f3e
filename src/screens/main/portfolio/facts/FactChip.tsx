import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Touchable, useLargeLetters } from '@/ui'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 2,
      minHeight: grid * 9,
      paddingHorizontal: grid * 3,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid * 2.5,
    },
    // Never at ordinary letters: by a rounding error of the phone's engine, one chip in twenty would wrap without need.
    lines: { flexWrap: 'wrap', alignContent: 'center' },
  })

type FactChipProps = { children: ReactNode; onPress: () => void; isExpanded?: boolean }

/** One fact about the portfolio, as small as a thumb allows. */
export const FactChip = ({ children, onPress, isExpanded }: FactChipProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const isLarge = useLargeLetters()
  return (
    <Touchable
      accessibilityState={isExpanded === undefined ? undefined : { expanded: isExpanded }}
      hitSlop={{ top: grid, bottom: grid }}
      onPress={onPress}
      style={[styles.card, isLarge && styles.lines]}
    >
      {children}
    </Touchable>
  )
}

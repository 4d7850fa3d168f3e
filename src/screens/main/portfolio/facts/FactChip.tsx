import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Touchable } from '@/ui'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      maxWidth: '100%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignContent: 'center',
      alignItems: 'center',
      gap: grid * 2,
      minHeight: grid * 9,
      paddingHorizontal: grid * 3,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid * 2.5,
    },
  })

type FactChipProps = { children: ReactNode; onPress: () => void; isExpanded?: boolean }

/** One fact about the portfolio, as small as a thumb allows. */
export const FactChip = ({ children, onPress, isExpanded }: FactChipProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Touchable
      accessibilityState={isExpanded === undefined ? undefined : { expanded: isExpanded }}
      hitSlop={{ top: grid, bottom: grid }}
      onPress={onPress}
      style={styles.card}
    >
      {children}
    </Touchable>
  )
}

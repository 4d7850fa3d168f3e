import type { ReactNode } from 'react'
import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

interface MoneyCardProps {
  /** The figure. */
  children: ReactNode
  label: string
  helpContent: string | (() => ReactNode)
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      paddingVertical: grid * 2,
      paddingHorizontal: grid * 3,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid * 2.5,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: grid },
    label: { color: colors.contentOnBackgroundAdditional },
  })

/** A figure whose meaning opens with a press. */
export const MoneyCard = ({ children, label, helpContent, style }: MoneyCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <>
      <Touchable onPress={() => sheetRef.current?.present()} style={[styles.card, style]}>
        {children}
        <View style={styles.row}>
          <Typography size={14} lineHeight="small" style={styles.label}>
            {label}
          </Typography>
          <Icon size={16} source="info" tintColor={contentOnBackgroundMinor} />
        </View>
      </Touchable>
      <HelperSheet ref={sheetRef} title={label} content={helpContent} />
    </>
  )
}

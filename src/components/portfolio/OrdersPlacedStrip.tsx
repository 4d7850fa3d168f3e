/*
 * Draws a centred strip with a clock and a fixed label, and hands each press to `onPress`.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

const { grid } = Metrics

/**
 * A minimum height, not a fixed one, lets the strip grow when the text is enlarged.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: grid * 2,
      minHeight: grid * 11,
      borderRadius: grid * 2.5,
      backgroundColor: colors.primarySurface10,
    },
  })

type OrdersPlacedStripProps = { onPress: () => void; iconColor?: string }

/** Leads to the orders that wait to be traded. */
export const OrdersPlacedStrip = ({ onPress, iconColor }: OrdersPlacedStripProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Colours the clock when the caller gives no `iconColor`; the label keeps the default colour of
  // Typography either way.
  const { contentOnBackground } = useTheme().theme.colors
  return (
    <Touchable onPress={onPress} style={styles.strip}>
      <Icon size={24} source="clock" tintColor={iconColor ?? contentOnBackground} />
      <Typography size={14} lineHeight="small">
        Orders placed
      </Typography>
    </Touchable>
  )
}

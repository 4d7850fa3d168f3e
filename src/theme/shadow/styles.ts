import { StyleSheet } from 'react-native'
import { Metrics } from '../metrics/Metrics'
import type { Theme } from '../ThemeContext'

export const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: {
      flexGrow: 1,
      shadowOffset: { width: 0, height: 6 },
      shadowColor: colors.shadow,
      shadowOpacity: 0.1,
      shadowRadius: Metrics.grid * 4,
      elevation: 6,
      backgroundColor: colors.cardBackground,
    },
    hidden: { shadowOpacity: 0, elevation: 0 },
  })

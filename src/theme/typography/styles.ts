import { StyleSheet } from 'react-native'
import type { Theme } from '../ThemeContext'

export const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    basic: { color: colors.contentOnBackground, flexWrap: 'wrap' },
    regular: { fontFamily: 'Roboto_400Regular', fontWeight: '400' },
    semibold: { fontFamily: 'Roboto_500Medium', fontWeight: '500' },
  })

import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import type { AnyClient } from '@/store'
import { getPortfolioLabel, getPortfolioTypeTile, isDIY } from '@/store'
import type { Theme } from '@/theme'
import { iconStyles, Metrics, Typography, useStyleSheet } from '@/theme'
import { Picture } from '../../ui/Picture'

interface PortfolioTypeProps {
  portfolio?: Portfolio | null
  client?: AnyClient
  style?: StyleProp<ViewStyle>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid * 2, maxWidth: '100%' },
    text: { flexShrink: 1, color: colors.contentOnBackgroundAdditional },
  })

/** Says what kind of portfolio it is, such as "Self-managed, ISA". */
export const PortfolioType = ({ portfolio, client, style }: PortfolioTypeProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const parts = [getPortfolioLabel(portfolio, client), getPortfolioTypeTile(portfolio, client)]
  return (
    <View style={[styles.row, style]}>
      <Picture
        source={`components.portfolioType.${isDIY(portfolio) ? 'diy' : 'managed'}`}
        style={iconStyles.size24}
      />
      <Typography size={14} lineHeight="small" style={styles.text}>
        {parts.filter((part) => part !== null).join(', ')}
      </Typography>
    </View>
  )
}

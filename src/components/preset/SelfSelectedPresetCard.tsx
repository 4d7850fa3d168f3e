import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import { AnalyticService } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { ManageTypeCard } from '../portfolio/ManageTypeCard'

const { grid, margin } = Metrics

const height = grid * 26

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { minHeight: height, flexDirection: 'row', alignItems: 'center', paddingLeft: margin },
    texts: { flex: 1, gap: grid * 1.5, paddingVertical: grid * 2, paddingRight: grid * 2 },
    muted: { color: colors.contentOnBackgroundAdditional },
    chip: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      gap: grid,
      paddingVertical: grid,
      paddingHorizontal: grid * 2,
      borderRadius: grid * 1.5,
      backgroundColor: colors.overlay,
    },
    picture: { width: 134, minHeight: height, alignSelf: 'stretch' },
  })

/** A Morrowfold portfolio among those that the client can choose. */
export const SelfSelectedPresetCard = ({ preset, onPress }: { preset: Preset; onPress?: () => unknown }) => {
  const { id, type, title, short_description, risk, logo_mobile } = preset
  const { selfSelectedPortfolio } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  const handlePress = () => {
    AnalyticService.trackEvent('mf_portfolio_selected', { manage_type: type, preset: title })
    return onPress?.()
  }
  if (type !== 'SELF_SELECTED') return null
  return (
    <ManageTypeCard color={selfSelectedPortfolio} onPress={handlePress} testID={`preset-card-${id}`}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography weight="semibold" lineHeight="small">
            {title}
          </Typography>
          <Typography size={14} lineHeight="small" style={styles.muted}>
            {short_description}
          </Typography>
          {risk != null && (
            <View style={styles.chip}>
              <Typography size={14} lineHeight="small" style={styles.muted}>
                Risk
              </Typography>
              <Typography size={14} lineHeight="small">{`${risk}/7`}</Typography>
            </View>
          )}
        </View>
        <Image
          accessibilityLabel=""
          source={logo_mobile}
          contentFit="cover"
          cachePolicy="memory-disk"
          style={styles.picture}
        />
      </View>
    </ManageTypeCard>
  )
}

/*
 * Shows a banner about the crowdfunding campaign, or nothing when no stage has begun. The stage is
 * worked out from the store and picks the title, badge, subtitle and picture from a table. The
 * whole banner is one link to the campaign's page, so the words "Find out more" and the arrow are
 * there just for the eye and have no handler of their own.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { browser } from '@/device'
import { useAppSelector } from '@/hooks'
import { getEndpoints } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Shadow, Typography, useStyleSheet } from '@/theme'
import { Picture, PressableScale } from '@/ui'
import { CrowdfundingStage, crowdfundingContents, getCrowdfundingStage } from './crowdfunding'

const { grid, margin } = Metrics

/**
 * The host is looked up at the press, not when the module loads, so the address follows the
 * endpoints in force at that moment.
 */
const openCrowdfunding = () => browser.open(`${getEndpoints().pages.hosts.site}/crowdfunding-2023/`)

/**
 * The texts take the width that the picture, fixed at 91 by 74, and the gap leave over. Rows may
 * wrap, so a badge that doesn't fit beside its title moves to the next line.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 3,
      padding: margin,
      borderRadius: grid * 2.5,
      backgroundColor: colors.crowdfundingBackground,
    },
    texts: { flex: 1, gap: grid },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: grid * 1.5 },
    text: { color: colors.contentOnColorWhite },
    badge: {
      paddingHorizontal: grid * 2,
      borderRadius: grid * 4,
      backgroundColor: colors.crowdfundingLiveBackground,
    },
    picture: { width: 91, height: 74 },
    arrow: { width: grid * 4, height: grid * 4 },
  })

/** Announces a campaign of the company itself, for as long as there is one. */
export const CrowdFundingPanel = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const stage = useAppSelector(getCrowdfundingStage)
  // The table has no entry for NONE, so this return must come before the lookup; it also narrows
  // the type of stage to the keys that exist. The hooks stand above it because React needs them to
  // run in the same order on every render.
  if (stage === CrowdfundingStage.NONE) return null
  const { title, badge, subtitle, picture } = crowdfundingContents[stage]
  return (
    <PressableScale accessibilityRole="link" onPress={openCrowdfunding}>
      <Shadow style={[styles.card, style]}>
        <View style={styles.texts}>
          <View style={styles.row}>
            <Typography size={18} weight="semibold" lineHeight="small" style={styles.text}>
              {title}
            </Typography>
            {badge !== '' && (
              <View style={styles.badge}>
                <Typography size={18} weight="semibold" lineHeight="small" style={styles.text}>
                  {badge}
                </Typography>
              </View>
            )}
          </View>
          <Typography size={14} lineHeight="small" style={styles.text}>
            {subtitle}
          </Typography>
          <View style={styles.row}>
            <Typography size={14} lineHeight="small" style={styles.text}>
              Find out more
            </Typography>
            <Picture source="screens.flows.auth.welcome.arrow" style={styles.arrow} />
          </View>
        </View>
        <Picture source={picture} contentFit="contain" style={styles.picture} />
      </Shadow>
    </PressableScale>
  )
}

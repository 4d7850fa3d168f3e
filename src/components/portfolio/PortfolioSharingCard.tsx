import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useAppSelector, useReferralBonus } from '@/hooks'
import { navigate } from '@/services'
import { getPortfolio, isDIY } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { SharingPortfolioSheet } from '../../sheets/portfolio/SharingPortfolioSheet'
import { Card } from '../../ui/Card'
import { Icon } from '../../ui/Icon'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'

interface PortfolioSharingCardProps {
  portfolioId: number
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid,
      paddingHorizontal: margin,
      paddingVertical: grid * 3,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    label: { flex: 1, color: colors.contentOnBackgroundAdditional },
    pill: { paddingHorizontal: grid * 2, borderRadius: grid, overflow: 'hidden' },
    on: { backgroundColor: colors.secondary, color: colors.contentOnColor },
    off: { backgroundColor: colors.minor, color: colors.contentOnBackgroundMinor },
    body: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: margin },
    texts: { flex: 1, alignItems: 'flex-start', gap: grid * 3 },
    text: { color: colors.contentOnBackgroundAdditional },
    link: { color: colors.contentOnBackgroundPrimary },
    picture: { width: 100, height: 107 },
  })

/** Tells whether a self-managed portfolio's outline is public, and leads to it. Other kinds have none. */
export const PortfolioSharingCard = ({ portfolioId, style }: PortfolioSharingCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { secondary, contentOnBackgroundMinor } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const { min } = useReferralBonus()
  if (!portfolio || !isDIY(portfolio)) return null

  const openOutline = () => navigate('Entities', 'SharingPortfolioScreen', { portfolioId })
  const isShared = Boolean(portfolio.share_url)
  const bonus = min ? `You’ll both earn up to ${min} if they open an account!` : ''
  return (
    <>
      <Card borderWidth={0} holdsButtons onPress={openOutline} style={style} testID="sharing-card">
        <Touchable onPress={openOutline} style={styles.header}>
          <Typography size={14} lineHeight="small" style={styles.label}>
            Share portfolio outline
          </Typography>
          <Typography size={12} style={[styles.pill, isShared ? styles.on : styles.off]}>
            {isShared ? 'ON' : 'OFF'}
          </Typography>
          <Icon size={16} source="arrowRight" tintColor={isShared ? secondary : contentOnBackgroundMinor} />
        </Touchable>
        <View style={styles.body}>
          <View style={styles.texts}>
            <Typography size={18} weight="semibold" lineHeight="small">
              Share portfolio outline
            </Typography>
            <Typography size={14} style={styles.text}>
              {`Show friends your ETFs and your portfolio weights. ${bonus}`}
            </Typography>
            <Touchable hitSlop={grid * 3} onPress={() => sheetRef.current?.present()}>
              <Typography size={14} style={styles.link}>
                More info
              </Typography>
            </Touchable>
          </View>
          <Picture source="screens.main.portfolio.diy.chart" style={styles.picture} />
        </View>
      </Card>
      <SharingPortfolioSheet ref={sheetRef} />
    </>
  )
}

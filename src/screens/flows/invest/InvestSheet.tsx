/*
 * Offers two ways of paying into a portfolio, a savings plan or a lump sum, each as a card that
 * can be pressed. The caller's ref goes into useInvestSheet, which returns the ref for this sheet,
 * another for the lump sum sheet, and the handlers. LumpSumSheet is rendered beside the bottom
 * sheet, not inside it, and receives the same target along with handleInvest. The cards stand
 * inside Known, which is told that they need the client and the bank accounts.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Known } from '@/components'
import type { QuickStartTarget } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, FrequencyLabels, PromoText, useBottomSheetFooter } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card, Picture } from '@/ui'
import { LumpSumSheet } from './LumpSumSheet'
import { useInvestSheet } from './useInvestSheet'

const { grid, margin } = Metrics

/**
 * The comparison below is strict, so a window of exactly 667 counts as low and one of 668 as
 * roomy.
 */
const lowWindowHeight = 667

/**
 * Some of these are combined in arrays, where the later style wins: roomy replaces the gap of
 * content, and row replaces the gap of card on the lump sum card.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: margin, gap: grid },
    roomy: { paddingTop: grid * 3, gap: grid * 5 },
    card: { padding: margin, gap: margin },
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    texts: { flex: 1, gap: grid * 2 },
    picture: { width: grid * 24, height: grid * 24 },
    smallPicture: { width: grid * 12, height: grid * 12 },
    accent: { color: colors.accentTextDefault },
  })

/** Asks how a portfolio that is still to be created will be paid into. */
export const InvestSheet = ({
  ref,
  portfolioId,
  securityId,
  manageType = 'DIY',
}: QuickStartTarget & { ref?: Ref<BottomSheetHandle> }) => {
  // One object feeds both the hook and the lump sum sheet, so they can't disagree about the
  // portfolio. The 'DIY' default is already filled in here when the caller gave no type.
  const target = { portfolioId, securityId, manageType }
  const { sheetRef, lumpSumSheetRef, isDirectDebitEnabled, handleInvest, handleSavingsPlan, handleLumpSum } =
    useInvestSheet(ref, target)
  const { primary, accentSurfaceDefault } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  // The inset is added to the margin in the bottom padding, so the last card keeps its distance
  // from the edge whatever the inset is.
  const { footerBottomInset } = useBottomSheetFooter()
  // Reading the window through the hook redraws the sheet when its size changes, for example on
  // rotation. A roomy window gets wider gaps, padding on top and pictures twice as wide and high.
  const isRoomy = useWindowDimensions().height > lowWindowHeight
  // On a small phone a smaller picture keeps both cards in sight.
  const picture = isRoomy ? styles.picture : styles.smallPicture
  return (
    <>
      <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT" headerProps={{ hasCancel: true }}>
        <View
          style={[styles.content, isRoomy && styles.roomy, { paddingBottom: footerBottomInset + margin }]}
        >
          <Known needs={['client', 'bankAccounts']}>
            <Card
              backgroundColor={primary}
              borderWidth={0}
              onPress={handleSavingsPlan}
              contentStyle={styles.card}
            >
              <View style={styles.row}>
                <PromoText size={32} weight="semibold" lineHeight="small" style={styles.texts}>
                  Start with Savings plan
                </PromoText>
                <Picture
                  source="components.savingsPlanBanner.savingsPlan"
                  contentFit="contain"
                  style={picture}
                />
              </View>
              <PromoText>Recurring contributions into your portfolio</PromoText>
              {!isDirectDebitEnabled && <FrequencyLabels />}
            </Card>
            <Typography align="center" weight="semibold" style={styles.accent}>
              OR
            </Typography>
            <Card
              borderColor={accentSurfaceDefault}
              borderWidth={1.5}
              onPress={handleLumpSum}
              contentStyle={[styles.card, styles.row]}
            >
              <View style={styles.texts}>
                <Typography size={24} weight="semibold" lineHeight="small" style={styles.accent}>
                  Add a lump sum
                </Typography>
                <Typography size={14}>
                  Invest a one-off lump sum instantly from your bank account or make a manual payment
                </Typography>
              </View>
              <Picture source="components.savingsPlanBanner.lumpSum" contentFit="contain" style={picture} />
            </Card>
          </Known>
        </View>
      </BottomSheet>
      <LumpSumSheet ref={lumpSumSheetRef} {...target} handleInvest={handleInvest} />
    </>
  )
}

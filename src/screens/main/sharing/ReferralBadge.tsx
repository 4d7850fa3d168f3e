/*
 * Draws a round badge with the referral bonus, which opens a sheet with the details when pressed.
 * The amount comes from useReferralBonus, and without it neither the badge nor the sheet is
 * rendered. The four lines of text share one set of props, of which the amount overrides the size.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useReferralBonus } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { SharingPortfolioSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Shadow, Typography, useStyleSheet } from '@/theme'
import { Touchable } from '@/ui'

const { grid, margin } = Metrics
/**
 * The badge's width and height, with half of it as the radius, which makes the box a circle. A
 * grid of 4 would give 84 and a radius of 42.
 */
const diameter = grid * 21

/**
 * The absolute position takes the badge out of the layout, so the button beneath neither moves nor
 * shrinks.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    place: { position: 'absolute', top: 0, left: margin + 10 },
    badge: {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      justifyContent: 'center',
      backgroundColor: colors.cardBackground,
    },
    link: { color: colors.contentOnBackgroundPrimary },
  })

/** The circle has no room for larger letters; the sheet says it all in any size. */
const line = {
  size: 10,
  lineHeight: 'small',
  align: 'center',
  numberOfLines: 1,
  allowFontScaling: false,
} as const

/** Lies over the left end of the footer's button while the promotion runs. */
export const ReferralBadge = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { min } = useReferralBonus()
  // This must stay below the hooks, since React needs them to run in the same order on every
  // render.
  if (!min) return null
  return (
    <>
      <Touchable hitSlop={grid} onPress={() => sheetRef.current?.present()} style={styles.place}>
        <Shadow style={styles.badge}>
          <Typography {...line}>Up to</Typography>
          <Typography {...line} size={20} weight="semibold">
            {min}
          </Typography>
          <Typography {...line}>Referral bonus</Typography>
          <Typography {...line} style={styles.link}>
            More info
          </Typography>
        </Shadow>
      </Touchable>
      <SharingPortfolioSheet ref={sheetRef} />
    </>
  )
}

/*
 * Draws the header of a preset's page, with a back button, a Cancel button and, once it is known,
 * the preset's title above a badge.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { PromoText } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Heading } from '@/ui'

const { grid } = Metrics

/**
 * alignSelf keeps the badge as wide as its text; the column would otherwise stretch it to its full
 * width.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    titles: { gap: grid / 2 },
    badge: {
      alignSelf: 'flex-start',
      paddingHorizontal: grid * 1.5,
      borderRadius: grid,
      backgroundColor: colors.selfSelectedPortfolio,
    },
  })

export const SelfSelectedPresetHeader = ({ title, onCancel }: { title?: string; onCancel: () => void }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const titles = (
    <View style={styles.titles}>
      <Heading size={17} numberOfLines={1}>
        {title}
      </Heading>
      <View style={styles.badge}>
        <PromoText size={12} weight="semibold" numberOfLines={1}>
          Picked by you, managed by BV
        </PromoText>
      </View>
    </View>
  )
  // With the title undefined or empty, headerTitle is left out altogether, so the badge does not
  // stand there alone.
  return (
    <Header
      hasBackButton
      headerTitle={title ? titles : undefined}
      rightPartText="Cancel"
      onRightPartClick={onCancel}
    />
  )
}

/*
 * Introduces the default pension portfolio and offers two documents to read about it. The card
 * holds the fixed text, and the sheets' links hook supplies what each row opens.
 */
import { StyleSheet } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon, Touchable } from '@/ui'

const { grid, margin } = Metrics

/**
 * The smaller padding at the bottom allows for the last row, whose minimum height already leaves
 * space around its text.
 */
const styles = StyleSheet.create({
  card: { padding: margin, paddingBottom: grid },
  link: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, minHeight: grid * 11 },
})

/**
 * One row of the card. The title is both the visible text and the label for screen readers, and
 * the type admits just icons that exist at size 16, the size drawn below.
 */
const Reading = ({ title, icon, onPress }: { title: string; icon: IconName<16>; onPress: () => void }) => {
  const { contentOnBackgroundPrimary: color } = useTheme().theme.colors
  return (
    <Touchable accessibilityRole="link" accessibilityLabel={title} onPress={onPress} style={styles.link}>
      <Typography size={14} style={{ color }}>
        {title}
      </Typography>
      <Icon size={16} source={icon} tintColor={color} />
    </Touchable>
  )
}

export const DefaultPensionCard = () => {
  const { handleEffectsOfInflation, handleDefaultSIPPKeyFeaturesDocument } = useBrimvaleLinks()
  return (
    <Card contentStyle={styles.card}>
      <Typography size={14}>
        Brimvale's Darerudoz is our default pension portfolio. We'll manage the investments on your behalf,
        giving you a structured, automated path towards retirement.
      </Typography>
      <Reading title="Effects of Inflation" icon="arrowAngle" onPress={handleEffectsOfInflation} />
      <Reading title="Key features" icon="document" onPress={handleDefaultSIPPKeyFeaturesDocument} />
    </Card>
  )
}

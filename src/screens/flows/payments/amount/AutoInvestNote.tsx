/*
 * Tells the client whether cash added to a self-managed portfolio gets invested by itself. A card
 * shows the setting as on or off, and a sentence below spells out what follows from it. The card
 * only calls `onPress`; what that opens or changes is up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useBrimvaleLinks } from '@/sheets'
import { isDIY } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Card, EnabledTypography, TextLink } from '@/ui'

interface AutoInvestNoteProps {
  portfolio: Portfolio | null
  onPress: () => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  block: { gap: grid * 3 },
  // Not by the block's `alignItems`: what grows in a column that doesn't stretch it gets all the height on a phone.
  centred: { marginHorizontal: 'auto' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: grid * 2,
    minHeight: grid * 11,
    paddingHorizontal: margin,
  },
})

/** What becomes of new cash in a self-managed portfolio. */
export const AutoInvestNote = ({ portfolio, onPress }: AutoInvestNoteProps) => {
  // Called before the early return, because React needs the same hooks in the same order at each
  // render.
  const { handlePressOnAutoInvestTerms } = useBrimvaleLinks()
  if (!isDIY(portfolio)) return null
  // Compared with `true`, so a missing portfolio or an unset flag counts as off and shows the "not
  // automatically invested" text.
  const isEnabled = portfolio?.is_autoinvest_enabled === true
  return (
    <View style={styles.block}>
      <Card onPress={onPress} style={styles.centred} contentStyle={styles.card}>
        <Typography size={14} lineHeight="small">
          AutoInvest
        </Typography>
        <EnabledTypography enabled={isEnabled} size={14} />
      </Card>
      {isEnabled ? (
        <Typography size={14} align="center">
          Any funds added to your portfolio will be{' '}
          <TextLink onPress={handlePressOnAutoInvestTerms}>automatically invested</TextLink> in the next
          trading window
        </Typography>
      ) : (
        <Typography size={14} align="center">
          Any funds added to your portfolio will not be automatically invested
        </Typography>
      )}
    </View>
  )
}

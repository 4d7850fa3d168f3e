/*
 * Draws a card that leads to the managed portfolios, and beside it the sheet for when they are not
 * on offer. The hook decides on a press which of the two ways is taken; this component only wires
 * up its handler and its ref.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { ServiceUnavailableSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Card, Icon, Picture } from '@/ui'
import { useManagedPortfolioBanner } from './useManagedPortfolioBanner'

const { grid, margin } = Metrics

/**
 * The texts take the width left by the picture and the arrow, which keeps the arrow at the far
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 3, padding: margin },
  picture: { width: grid * 12, height: grid * 12 },
  texts: { flex: 1 },
})

/** Offers a managed portfolio to clients who would rather not choose ETFs. */
export const ManagedPortfolioBanner = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  // The ref must reach the mounted sheet below, or a press while the service is blocked shows
  // nothing.
  const { handlePress, temporaryBlockedSheetRef } = useManagedPortfolioBanner()
  return (
    <>
      <Card onPress={handlePress} style={style} contentStyle={styles.row}>
        <Picture
          source="screens.main.etfRange.managedPortfolio"
          contentFit="contain"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Typography weight="semibold">Are you looking for Managed?</Typography>
          <Typography size={14}>Click to get information</Typography>
        </View>
        <Icon size={16} source="arrowRight" />
      </Card>
      <ServiceUnavailableSheet ref={temporaryBlockedSheetRef} service="Managed" />
    </>
  )
}

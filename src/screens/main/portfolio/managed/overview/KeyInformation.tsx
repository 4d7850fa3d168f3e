/*
 * Shows a row that leads to the portfolio's key document, under a heading. On the default preset
 * the press goes to one fixed document; otherwise the row is left to work from the preset.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { KeyFeaturesRow } from '@/components'
import { useAppSelector } from '@/hooks'
import { useBrimvaleLinks } from '@/sheets'
import { getPreset } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 3 } })

/** The retirement portfolio has one document, whichever preset it is in at the moment. */
export const KeyInformation = ({ portfolio }: { portfolio: Portfolio }) => {
  const preset = useAppSelector((state) => getPreset(state, portfolio.preset))
  const { handleDefaultSIPPKeyFeaturesDocument } = useBrimvaleLinks()
  const isDefault = portfolio.is_default_preset_used
  // A portfolio on the default preset passes even while its preset isn't known, since its document
  // doesn't depend on it. For the others, no `kiid` means no block.
  if (!isDefault && !preset?.kiid) return null
  return (
    <View style={styles.block}>
      <Heading size={20}>Key information</Heading>
      <KeyFeaturesRow
        preset={preset}
        onPress={isDefault ? handleDefaultSIPPKeyFeaturesDocument : undefined}
      />
    </View>
  )
}

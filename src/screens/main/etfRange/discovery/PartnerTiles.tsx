/*
 * Draws the given collections as logo tiles in a single row under a titled block. A press on a
 * tile returns its collection's id, while the title's icon presents a disclaimer through the sheet
 * service, so no sheet is mounted here.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Collection } from '@/api'
import { BannerLogo } from '@/components'
import { SystemSheetService } from '@/services'
import { Metrics } from '@/theme'
import { Block } from './Block'

interface PartnerTilesProps {
  title: string
  collections: Collection[]
  onPress: (collectionId: number) => void
  style?: StyleProp<ViewStyle>
}

/**
 * The tiles share the width equally and the row doesn't wrap, so each further collection makes all
 * of them narrower.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Metrics.grid * 3 }, tile: { flex: 1 } })

const showDisclaimer = () => SystemSheetService.present('FeaturedPartnersDisclaimerSheet', {})

/** Partners side by side. The icon at the title opens the note that they pay for their place. */
export const PartnerTiles = ({ title, collections, onPress, style }: PartnerTilesProps) => (
  <Block title={title} onInfoPress={showDisclaimer} style={style}>
    <View style={styles.row}>
      {collections.map((collection) => (
        <BannerLogo
          key={collection.id}
          title={collection.title}
          backgroundImage={collection.background_small}
          onPress={() => onPress(collection.id)}
          style={styles.tile}
        />
      ))}
    </View>
  </Block>
)

/*
 * Draws providers side by side, each as a logo above its name, in the order of the list. The row
 * neither wraps nor scrolls, so whoever passes the list has to keep it short.
 */
import { StyleSheet, View } from 'react-native'
import type { TransferProvider } from '@/api'
import { Metrics, Typography } from '@/theme'
import { Logo } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: margin },
  tile: { width: 75, alignItems: 'center', gap: grid * 2 },
  square: { borderRadius: 0 },
})

interface ProviderTilesProps {
  providers: TransferProvider[]
  /**
   * Sizes the logo alone: the tile stays 75 wide.
   */
  size: number
  /**
   * Sets the logo's corner radius to 0. When it is false, the style is false as well, which React
   * Native ignores.
   */
  isSquare?: boolean
}

export const ProviderTiles = ({ providers, size, isSquare = false }: ProviderTilesProps) => (
  <View style={styles.row}>
    {providers.map(({ id, name, logo }) => (
      <View key={id} style={styles.tile} testID={`provider-tile-${id}`}>
        <Logo uri={logo} size={size} style={isSquare && styles.square} />
        <Typography size={14} align="center" lineHeight="small">
          {name}
        </Typography>
      </View>
    ))}
  </View>
)

/*
 * Lays out the rows of useSecurityDetails as a wrapping grid of cards. Facts that are missing have
 * no row, so the cards after them move up.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { SecurityPropertyCard } from './SecurityPropertyCard'
import type { SecurityFacts } from './useSecurityDetails'
import { useSecurityDetails } from './useSecurityDetails'

const { grid } = Metrics

/**
 * The negative margin takes back the cells' outer padding, so the cards line up with the content
 * around the grid.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -grid },
  cell: { width: '50%', padding: grid },
})

/** The key facts of an ETF, two to a line. */
export const SecurityDetails = ({ style, ...facts }: SecurityFacts & { style?: StyleProp<ViewStyle> }) => {
  const { securityDetailsData } = useSecurityDetails(facts)
  return (
    <View style={[styles.grid, style]}>
      {securityDetailsData.map((properties) => (
        <View key={properties.title} style={styles.cell}>
          <SecurityPropertyCard properties={properties} />
        </View>
      ))}
    </View>
  )
}

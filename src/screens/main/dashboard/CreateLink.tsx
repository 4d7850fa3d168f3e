import { StyleSheet, View } from 'react-native'
import { AddRow } from './AddRow'
import { useNewPortfolio } from './useNewPortfolio'

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end' } })

/** The way to a further portfolio. */
export const CreateLink = () => {
  const { isOnlyCashPortfolios, handleNewPortfolio } = useNewPortfolio()
  if (isOnlyCashPortfolios) return null
  return (
    <View style={styles.link}>
      <AddRow title="Create portfolio" onPress={() => handleNewPortfolio()} />
    </View>
  )
}

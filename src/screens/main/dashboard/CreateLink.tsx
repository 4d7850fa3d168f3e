/*
 * Offers a new portfolio. A client with a right to an ISA or a SIPP gets the link that can also
 * start a transfer, others a plain row, and with isOnlyCashPortfolios set there is nothing.
 */
import { StyleSheet, View } from 'react-native'
import { useClientRights } from '@/hooks'
import { AddRow } from './AddRow'
import { CreateOrTransferLink } from './transfers/CreateOrTransferLink'
import { useNewPortfolio } from './useNewPortfolio'

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end' } })

/** The way to a further portfolio. */
export const CreateLink = () => {
  // Wrapped in arrow functions below, so that nothing a press passes along reaches
  // handleNewPortfolio.
  const { isOnlyCashPortfolios, handleNewPortfolio } = useNewPortfolio()
  const { isAllowedISA, isAllowedSIPP } = useClientRights()
  if (isOnlyCashPortfolios) return null
  return (
    <View style={styles.link}>
      {isAllowedISA || isAllowedSIPP ? (
        <CreateOrTransferLink onCreate={() => handleNewPortfolio()} />
      ) : (
        <AddRow title="Create portfolio" onPress={() => handleNewPortfolio()} />
      )}
    </View>
  )
}

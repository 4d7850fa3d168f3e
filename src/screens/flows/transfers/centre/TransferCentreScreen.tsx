/*
 * Shows the client's active pension transfers, the providers to transfer from, help articles and a
 * button that starts a new transfer. Data and handlers come from `useTransferCentreScreen`, apart
 * from the "Contact us" link, which has its own hook. Each transfer carries a reference to its
 * provider, which is looked up here before the card is drawn.
 */
import { StyleSheet } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, TextLink } from '@/ui'
import { Statement, Statements } from '../../declarations/Statements'
import { ProviderTiles } from '../providers/ProviderTiles'
import { findProvider } from '../providers/providerRules'
import { TransferCard } from './TransferCard'
import { useTransferCentreScreen } from './useTransferCentreScreen'

const styles = StyleSheet.create({ page: { padding: Metrics.margin, gap: Metrics.grid * 8 } })

/** The pensions that are on their way, and the way to bring another. */
export const TransferCentreScreen = () => {
  // There are two lists of providers. Cards look theirs up in `providers`, so a transfer keeps its
  // name and logo even if its provider is left out of `filteredProviders`, which feeds the tiles.
  // `hideProvidersBlock` removes the tiles together with their title.
  const {
    articles,
    providers,
    activeSIPPTransfers,
    filteredProviders,
    hideProvidersBlock,
    handleOpenUrl,
    handleContinue,
  } = useTransferCentreScreen()
  // This link stands after the cards, not among them, so the client can still reach support when
  // no transfer is active.
  const { handleHelpCentreRequestAsync } = useBrimvaleLinks()
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        <Typography size={14}>
          View and manage your pension transfers here. You can track the transfers that you have already
          submitted, with their amounts and dates, and contact support to update a transfer or ask a question.
        </Typography>
        <Statements title="Transfers in progress">
          {activeSIPPTransfers.map((transfer) => (
            <TransferCard
              key={transfer.id}
              transfer={transfer}
              provider={findProvider(providers, transfer.provider)}
            />
          ))}
          <Typography size={14}>
            Need to update a transfer or have a question?{' '}
            <TextLink onPress={handleHelpCentreRequestAsync}>Contact us</TextLink>
          </Typography>
        </Statements>
        {!hideProvidersBlock && (
          <Statements title="Available to transfer from">
            <ProviderTiles providers={filteredProviders} size={48} isSquare />
          </Statements>
        )}
        <Statements title="Frequently Asked Questions">
          {articles.map(({ id, title, html_url }) => (
            <Statement key={id}>
              <TextLink onPress={() => handleOpenUrl(html_url)}>{title}</TextLink>
            </Statement>
          ))}
        </Statements>
      </Content>
      <Footer type="paper">
        <Button title="Start a new pension transfer" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}

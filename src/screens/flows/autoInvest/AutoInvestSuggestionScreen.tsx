/*
 * Offers to switch AutoInvest on and leaves the work to `useAutoInvestActivation`, which gets this
 * screen's name and the portfolio's id from the route. Declining and closing run the same handler,
 * so both move the journey on without asking for a change to the portfolio. The words that the
 * client agrees to stand above the buttons, with a link to the terms.
 */
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink } from '@/ui'
import { instruction, termsLink } from './instruction'
import { styles } from './styles'
import { useAutoInvestActivation } from './useAutoInvestActivation'

/** Offered after a payment into a portfolio whose AutoInvest is off. */
export const AutoInvestSuggestionScreen = ({ route }: ScreenProps<'AutoInvestSuggestionScreen'>) => {
  const { isPortfolioIO, handleActivateAutoInvest, handleClose, handlePressOnAutoInvestTerms } =
    useAutoInvestActivation('AutoInvestSuggestionScreen', route.params)
  // Shared by both footer buttons: while a portfolio operation runs, neither of them can be
  // pressed.
  const busy = { loading: isPortfolioIO, disabled: isPortfolioIO }
  return (
    <Layout>
      <Header title="AutoInvest" rightPartText="Close" onRightPartClick={handleClose} />
      <Content scrollable style={styles.message}>
        <Heading align="center">AutoInvest your cash</Heading>
        <Typography align="center">
          Automatically invest any topups and other cash based on your chosen portfolio weights.
        </Typography>
        <Typography size={14} align="center">
          {`${instruction} `}
          <TextLink onPress={handlePressOnAutoInvestTerms}>{termsLink}</TextLink>
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Do not activate" type="outline" block {...busy} onPress={handleClose} />
        <Button title="Activate AutoInvest" block {...busy} onPress={handleActivateAutoInvest} />
      </Footer>
    </Layout>
  )
}

/*
 * Stands between the client and the activation of AutoInvest: the text and the link to the terms
 * come first, and the button below switches it on. The actions come from a hook that is told the
 * screen's name along with the route's parameters.
 */
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink } from '@/ui'
import { instruction, termsLink } from './instruction'
import { styles } from './styles'
import { useAutoInvestActivation } from './useAutoInvestActivation'

/** Explains AutoInvest before the client switches it on. */
export const AutoInvestExplanationScreen = ({ route }: ScreenProps<'AutoInvestExplanationScreen'>) => {
  const { isPortfolioIO, handleActivateAutoInvest, handleClose, handlePressOnAutoInvestTerms } =
    useAutoInvestActivation('AutoInvestExplanationScreen', route.params)
  // There is no back button; Cancel in the header calls handleClose. The activation button is
  // disabled while isPortfolioIO holds, so a second press can't start another request.
  return (
    <Layout>
      <Header title="AutoInvest" rightPartText="Cancel" onRightPartClick={handleClose} />
      <Content scrollable style={styles.message}>
        <Heading align="center">AutoInvest explained</Heading>
        <Typography align="center">{instruction}</Typography>
        <TextLink size={16} align="center" onPress={handlePressOnAutoInvestTerms}>
          {termsLink}
        </TextLink>
      </Content>
      <Footer type="paper">
        <Button
          title="Activate AutoInvest"
          block
          loading={isPortfolioIO}
          disabled={isPortfolioIO}
          onPress={handleActivateAutoInvest}
        />
      </Footer>
    </Layout>
  )
}

/*
 * Introduces the questionnaire with fixed text, a picture and a risk notice, and holds no state of
 * its own. The Continue button reports 'next' without parameters through useFlowReport, so the
 * choice of the following screen isn't made here. The only other control is the header's back
 * button.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { useFlowReport } from '@/hooks'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, Picture, SmallPrint } from '@/ui'

const { margin } = Metrics

/**
 * The page grows to fill the height when the text is short, which leaves free space for the
 * picture's automatic vertical margins to share, so the picture floats in the middle of it. When
 * the text is taller than the screen those margins shrink to nothing, and only the page's gap
 * keeps the blocks apart.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: margin, gap: margin },
  picture: { alignSelf: 'center', width: 180, height: 160, marginVertical: 'auto' },
})

/** What the risk questionnaire is for, before it is taken or taken again. */
export const InitQuestionnaireScreen = () => {
  const report = useFlowReport('InitQuestionnaireScreen')
  return (
    <Layout>
      <Header hasBackButton />
      <Content scrollable style={styles.page}>
        <Heading size={20} align="center">
          Which portfolio is right for you?
        </Heading>
        <Typography align="center">
          We'll ask you a few simple questions about your financial situation in order to find you a portfolio
          that best suits your investing style and appetite for risk.
        </Typography>
        <Typography align="center">
          Our portfolio questionnaire is free for you to try and all information is safely secured. Please aim
          to provide us with accurate information so we can act in your best interests.
        </Typography>
        <Picture source="screens.flows.questionnaire.new" contentFit="contain" style={styles.picture} />
        <SmallPrint align="center">
          The product or service offers no guarantee of return or performance and presents a risk of capital
          loss. The value of your portfolio with Brimvale can go down as well as up and you may get back less
          than you invest.
        </SmallPrint>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}

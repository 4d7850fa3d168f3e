/*
 * Shows the ISA declaration on one scrolling page, with a footer that takes the consent. The hook
 * supplies the tick, the tax year and the two ways out, while this component only formats the year
 * and lays out the statements. Ticking the box enables Continue, which sends the declaration; the
 * header's Cancel leaves the flow without sending it. All the wording is fixed, apart from the tax
 * year in the first statement.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Layout } from '@/ui'
import { SigningFooter } from '../SigningFooter'
import { Statement, Statements } from '../Statements'
import { useISADeclarationScreen } from './useISADeclarationScreen'

const { grid, margin } = Metrics

/**
 * Built from the theme because the border of the note takes its colour from there. The note style
 * reaches the last Statements block only, and adds the frame and padding to that block's usual gap
 * between lines.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, paddingBottom: grid * 6, gap: grid * 6 },
    note: { padding: margin, borderWidth: 1, borderRadius: grid * 3, borderColor: colors.border },
  })

export const ISADeclarationScreen = () => {
  // The fetching flag is true from the press until the request has been answered, and disables the
  // button meanwhile so that the declaration isn't sent twice. After a failed request the screen
  // stays, and the agreement is still ticked because only the checkbox changes it, so the client
  // can press Continue again.
  const { agreement, setAgreement, taxYear, fetching, handleSendDeclaration, handleCancel } =
    useISADeclarationScreen()
  const styles = useStyleSheet(styleSheetCreator)
  // The year is the one in which the tax year starts, and the label adds the last two digits of
  // the following one: 2024 gives "2024/25". Cutting the digits from the text, not computing a
  // remainder, keeps a leading zero, so 2008 gives "2008/09" and 1999 gives "1999/00".
  const taxYearLabel = `${taxYear}/${String(taxYear + 1).slice(-2)}`
  return (
    <Layout>
      <Header title="ISA declaration" rightPartText="Cancel" onRightPartClick={handleCancel} />
      {/* The page itself takes the focus, as nothing in it can: a keyboard couldn't scroll it otherwise. */}
      <Content tabIndex={0} scrollable style={styles.page}>
        <Typography weight="semibold" align="center">
          Please read through the following ISA Declaration and Authority statement.
        </Typography>
        <Statements>
          <Statement>
            {`I apply to subscribe to a Stocks & Shares ISA for the tax year ${taxYearLabel} and each later tax year until further notice.`}
          </Statement>
          <Statement>
            The information given in this application is correct to the best of my knowledge.
          </Statement>
          <Statement>I am 18 years of age or over.</Statement>
          <Statement>
            I am resident in the United Kingdom for tax purposes or, if not, I perform duties which are
            treated as performed in the United Kingdom under section 28 of the Income Tax (Earnings and
            Pensions) Act 2003 (Crown employees serving overseas), or I am married to, or in a civil
            partnership with, a person who performs such duties.
          </Statement>
          <Statement>
            I will tell Brimvale (UK) Limited if I cease to be so resident, to perform such duties, or to be
            married to, or in a civil partnership with, a person who performs them.
          </Statement>
          <Statement>
            All subscriptions made, and to be made, belong to me, and I will not subscribe more than the
            overall ISA subscription limit in one tax year.
          </Statement>
          <Statement>
            I have been given, have read and agree to Brimvale (UK) Limited’s Terms and Conditions, including
            the terms that apply to ISA accounts.
          </Statement>
        </Statements>
        <Statements title="Authority" titleSize={16}>
          <Statement>
            I authorise Brimvale (UK) Limited to hold my cash subscriptions, ISA investments, interest,
            dividends and any other rights or proceeds of those investments and any other cash, and
          </Statement>
          <Statement>
            I have been given, have read and agree to Brimvale (UK) Limited’s Terms and Conditions, including
            the additional terms for Stocks & Shares ISAs.
          </Statement>
          <Statement>
            I authorise Brimvale (UK) Limited to continue my Brimvale Stocks and Shares ISA automatically into
            the following tax year, unless I tell them otherwise.
          </Statement>
        </Statements>
        <Statements title="Please note" titleSize={14} style={styles.note}>
          <Statement>
            You use none of your tax-free allowance until you add cash to your ISA, so you can continue
            without commitment.
          </Statement>
          <Statement>
            With Brimvale you can have several ISA portfolios in one tax year, as long as you stay within the
            overall subscription limit.
          </Statement>
        </Statements>
      </Content>
      <SigningFooter
        label="I confirm that I have read and agree to the Stocks and Shares ISA declarations and authorisations outlined above."
        isAgreed={agreement}
        isBusy={fetching}
        onAgree={setAgreement}
        onContinue={handleSendDeclaration}
      />
    </Layout>
  )
}

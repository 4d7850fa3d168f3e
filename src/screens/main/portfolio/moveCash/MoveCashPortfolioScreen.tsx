/*
 * Puts the two steps of a move on one screen: the form, and for a move into a pension the warning
 * that follows it. useMoveCash holds the state and decides what the buttons do, while this
 * component picks what to draw. Page and footer appear once there is a counterpart; the sheet that
 * offers one is mounted all the time, so that it can be opened before that.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { CheckboxField } from '@/fields'
import type { ScreenProps } from '@/services'
import { formatMoney } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { MoveCashForm } from './MoveCashForm'
import { MoveCashPortfolioSheet } from './MoveCashPortfolioSheet'
import { PensionWarning } from './PensionWarning'
import { useMoveCash } from './useMoveCash'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: margin } })

/** Moves cash between the portfolio that the client has come from and another of theirs. */
export const MoveCashPortfolioScreen = ({ route }: ScreenProps<'MoveCashPortfolioScreen'>) => {
  const moving = useMoveCash(route.params)
  // "Confirm" calls the same handleContinue in both steps, and so does the header's arrow with
  // handleBack, so the hook has to tell the steps apart.
  const { isIO, isMoveCashIn, chooser, confirmation, wholeBalance, handleContinue, handleBack } = moving
  // Swaps the form for the warning and adds the checkbox to the footer.
  const isWarning = moving.isVisibleSIPPTransferConfirmation
  return (
    <Layout keyboard customHeader>
      <Header
        title={isMoveCashIn ? 'Move cash in' : 'Move cash out'}
        hasBackButton
        onLeftPartClick={handleBack}
      />
      {chooser.hasPortfolio && (
        <>
          <Content scrollable style={styles.page}>
            {isWarning ? <PensionWarning /> : <MoveCashForm {...moving} />}
          </Content>
          <Footer>
            {isWarning && (
              <CheckboxField
                label="I confirm I have read and understood the above warning"
                {...confirmation}
              />
            )}
            {/* The notice that says why may lie under the keyboard. */}
            {wholeBalance !== undefined && (
              <Typography size={14} weight="semibold" align="center">
                {`Your whole available balance of ${formatMoney(wholeBalance, { isFloat: true })} will be moved`}
              </Typography>
            )}
            <Button title="Confirm" block loading={isIO} disabled={isIO} onPress={handleContinue} />
          </Footer>
        </>
      )}
      <MoveCashPortfolioSheet isMoveCashIn={isMoveCashIn} {...chooser} />
    </Layout>
  )
}

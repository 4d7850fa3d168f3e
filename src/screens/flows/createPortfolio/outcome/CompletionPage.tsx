/*
 * Maps the `status` from `useCompletion` to a page under one header and one footer. The same
 * Continue button serves both outcomes: the hook makes it retry after a failure and move the
 * journey on after a success. It is disabled while an attempt runs, so a press can't start a
 * second one.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, Spinner } from '@/ui'
import type { useCompletion } from './useCompletion'

/**
 * Derived from what the hook returns, so its result can be spread in as it is, and a mismatch
 * shows up as a type error.
 */
type CompletionPageProps = ReturnType<typeof useCompletion> & {
  /** Shown once the portfolio is complete. */
  children: ReactNode
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.margin },
})

/** How the completion of a portfolio goes: a spinner, then the success, or the offer to try again. */
export const CompletionPage = ({ status, onContinue, onCancel, children }: CompletionPageProps) => (
  <Layout customHeader>
    <Header rightPartText={status === 'failed' ? 'Cancel' : undefined} onRightPartClick={onCancel} />
    {status === 'done' ? (
      children
    ) : (
      <Content scrollable style={styles.page}>
        {status === 'failed' ? (
          <Typography align="center">
            We couldn't finish opening your portfolio. Continue to try again.
          </Typography>
        ) : (
          <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading">
            <Spinner />
          </View>
        )}
      </Content>
    )}
    <Footer type="paper">
      <Button title="Continue" block disabled={status === 'running'} onPress={onContinue} />
    </Footer>
  </Layout>
)

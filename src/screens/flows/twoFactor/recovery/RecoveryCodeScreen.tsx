/*
 * Shows the recovery phrase, lets the client regenerate or copy it, and asks for an agreement
 * before finishing. The behaviour sits in useRecoveryCodeScreen; this component maps its state to
 * what is drawn. A submit without the tick marks the checkbox as an error and scrolls to it, which
 * needs both scrollableRef on the content and an anchor whose name matches the one in the hook's
 * handleSubmit.
 */
import { StyleSheet, View } from 'react-native'
import { defaultErrorMessage } from '@/api'
import { CheckboxField } from '@/fields'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Anchor, Button, Content, Footer, Heading, Layout, Picture, Spinner } from '@/ui'
import { PhraseAction } from './PhraseAction'
import { useRecoveryCodeScreen } from './useRecoveryCodeScreen'

const { grid, margin } = Metrics

/**
 * flexGrow on the page and the automatic top margin on the agreements work together: on a tall
 * screen the checkbox moves to the bottom, and when the content is longer than the screen it
 * simply follows the rest.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, paddingHorizontal: margin, gap: grid * 4 },
    picture: { width: 180, height: 180, alignSelf: 'center' },
    // The box keeps its height under the spinner, and grows rather than cut a word off.
    box: {
      minHeight: grid * 36,
      alignItems: 'center',
      justifyContent: 'center',
      padding: grid * 3,
      borderRadius: grid * 3,
      backgroundColor: colors.primarySurface10,
    },
    actions: { flexDirection: 'row', gap: margin },
    agreements: { marginTop: 'auto', paddingBottom: margin },
  })

/** A new recovery phrase, which counts once the client has written it down. */
export const RecoveryCodeScreen = () => {
  // A phrase takes precedence over hasFailed: when regenerating fails, the hook puts the old
  // phrase back and that is shown. The message appears only when there is no phrase to fall back
  // on, and the spinner while one is being made. isLoading belongs to the submit, not to the
  // making of a phrase.
  const { scrollableRef, recoveryCode, isLoading, ...screen } = useRecoveryCodeScreen()
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Layout>
      <Content ref={scrollableRef} scrollable hasTransparentFooter style={styles.page}>
        <Heading align="center">Save your recovery phrase</Heading>
        <Typography align="center">
          This phrase helps restore access if you lose your phone. Keep it safe for easy recovery.
        </Typography>
        <Picture source="screens.flows.twoFactor.safeAndSecure" contentFit="contain" style={styles.picture} />
        <View accessibilityLiveRegion="polite" style={styles.box} testID="recovery-phrase">
          {recoveryCode?.raw ? (
            <Typography size={32} lineHeight="small" align="center">
              {recoveryCode.raw}
            </Typography>
          ) : screen.hasFailed ? (
            <Typography align="center">{defaultErrorMessage}</Typography>
          ) : (
            <Spinner />
          )}
        </View>
        <View style={styles.actions}>
          <PhraseAction title="Regenerate" icon="refresh" onPress={screen.generateRecoveryCode} />
          <PhraseAction title="Copy phrase" icon="copy" onPress={screen.handleCopy} />
        </View>
        <Anchor name="agreements" style={styles.agreements}>
          <CheckboxField
            label="I've written down the recovery phrase and understand the risk associated with losing it"
            value={screen.agreements}
            isError={screen.isErrorAgreements}
            onValueChange={screen.handleChangeAgreements}
          />
        </Anchor>
      </Content>
      <Footer type="transparent" hasFade>
        <Button title="Finish" block loading={isLoading} disabled={isLoading} onPress={screen.handleSubmit} />
      </Footer>
    </Layout>
  )
}

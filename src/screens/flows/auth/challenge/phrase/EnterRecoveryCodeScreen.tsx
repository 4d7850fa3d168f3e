/*
 * Asks for the recovery phrase in place of another second factor. The hook owns the text, the
 * error and the request; the screen swaps the field for an indicator while the request runs, and
 * sends from the keyboard's own key, as there is no button.
 */
import { ActivityIndicator } from 'react-native'
import { Header } from '@/components'
import { InputField } from '@/fields'
import { useTheme } from '@/theme'
import { Content, Heading, Icon, Layout } from '@/ui'
import { HelpCentreLine } from '../HelpCentreLine'
import { styles } from '../styles'
import { useEnterRecoveryCodeScreen } from './useEnterRecoveryCodeScreen'

export const EnterRecoveryCodeScreen = () => {
  const { primary } = useTheme().theme.colors
  // The field is unmounted while isFetching is true. The phrase lives in the hook, so a text that
  // was kept is there again when the field returns, and autoFocus then brings the keyboard back.
  const { phrase, authError, isFetching, hasBackButton, handleChange, handleRecoveryCode, handleCancel } =
    useEnterRecoveryCodeScreen()
  return (
    <Layout keyboard customHeader safeBottom>
      <Header hasBackButton={hasBackButton} rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <Icon size={80} source="question" style={styles.centred} />
        <Heading align="center">Enter your recovery phrase</Heading>
        {isFetching ? (
          <ActivityIndicator color={primary} />
        ) : (
          // A secret: the keyboard must neither change it nor learn it.
          <InputField
            size="big"
            accessibilityLabel="Recovery phrase"
            value={phrase}
            onChangeText={handleChange}
            onSubmitEditing={handleRecoveryCode}
            isError={Boolean(authError)}
            errorText={authError?.message}
            autoFocus
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            spellCheck={false}
            returnKeyType="go"
            testID="phrase-field"
          />
        )}
        <HelpCentreLine text="If you lost your recovery phrase, contact us through the" />
      </Content>
    </Layout>
  )
}

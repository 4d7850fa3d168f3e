/*
 * Lays out the form for a new password: three fields on one shared form control, and a save button
 * in the footer. The form state and the saving live in the hook, and the screen only hands them
 * on. While the request runs, the button is disabled, so that a second press can't send the same
 * change again.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, Notice } from '@/ui'
import { ConfirmPasswordField, NewPasswordField, OldPasswordField } from './fields'
import { useChangePasswordScreen } from './useChangePasswordScreen'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: margin }, notice: { flexGrow: 0 } })

export const ChangePasswordScreen = () => {
  const { control, isIO, handleSave } = useChangePasswordScreen()
  return (
    <Layout keyboard>
      <Content scrollable style={styles.page}>
        <OldPasswordField control={control} />
        <NewPasswordField control={control} />
        <ConfirmPasswordField control={control} />
        <Notice
          icon="info"
          text="Changing your password will log you out of other devices"
          style={styles.notice}
        />
      </Content>
      <Footer>
        <Button title="Save" block loading={isIO} disabled={isIO} onPress={handleSave} />
      </Footer>
    </Layout>
  )
}

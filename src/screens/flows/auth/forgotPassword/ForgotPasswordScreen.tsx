/*
 * Asks for the address to which the reset instructions go, starting from the one given in the
 * route's parameters. The button and the keyboard's key share one submit, and the button is
 * disabled while the request runs.
 */
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { EmailField } from '../EmailField'
import { useForgotPasswordScreen } from './useForgotPasswordScreen'

const styles = StyleSheet.create({ page: { padding: Metrics.margin } })

export const ForgotPasswordScreen = ({ route }: ScreenProps<'ForgotPasswordScreen'>) => {
  const { isIO, control, submit } = useForgotPasswordScreen(route.params)
  return (
    <Layout keyboard>
      <Content style={styles.page}>
        <EmailField control={control} label="Your email" onSubmitEditing={submit} />
      </Content>
      <Footer type="paper">
        <Button title="Send reset email" block loading={isIO} disabled={isIO} onPress={submit} />
      </Footer>
    </Layout>
  )
}

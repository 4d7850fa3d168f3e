import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { api } from '@/api'
import { InputField, useTextField } from '@/fields'
import { useBaseURL } from '@/hooks'
import { navigate } from '@/services'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'

const { margin } = Metrics

const styles = StyleSheet.create({ content: { padding: margin } })

/** Points the app at another platform. */
export const ChangeUrlScreen = () => {
  const { setBaseURL, resetBaseURL } = useBaseURL()
  const { control } = useForm({ defaultValues: { baseURL: api.getBaseURL() }, mode: 'onChange' })
  const field = useTextField({
    name: 'baseURL',
    control,
    rules: { required: { value: true, message: 'API endpoint can’t be empty' } },
  })
  const leaveAfter = (change: () => void) => () => {
    change()
    navigate('Auth', 'WelcomeScreen')
  }
  return (
    <Layout keyboard>
      <Content scrollable style={styles.content}>
        <InputField {...field} label="API endpoint" autoCapitalize="none" autoCorrect={false} />
      </Content>
      <Footer>
        <Button title="Reset and logout" type="outline" block onPress={leaveAfter(resetBaseURL)} />
        <Button
          title="Change and logout"
          block
          disabled={!field.value}
          onPress={leaveAfter(() => setBaseURL(field.value))}
        />
      </Footer>
    </Layout>
  )
}

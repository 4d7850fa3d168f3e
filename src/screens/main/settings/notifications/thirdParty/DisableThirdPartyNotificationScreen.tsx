/*
 * Asks for confirmation before the third party's address is removed, showing which address is
 * meant. Confirming saves null in its place through useThirdPartyEmail, and either Cancel goes
 * back without saving.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { useAppStore } from '@/hooks'
import { goBack } from '@/services'
import { getClient } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { useThirdPartyEmail } from './useThirdPartyEmail'

const { margin } = Metrics

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: margin, gap: margin },
})

export const DisableThirdPartyNotificationScreen = () => {
  // The store is used rather than a selector because a selector would redraw the screen with the
  // address already gone.
  const { getState } = useAppStore()
  // Read once, so that the address stays in sight while the screen slides away.
  const [email] = useState(() => getClient(getState()).third_party_notification_email)
  // One isIO covers both footer buttons, so neither can be pressed during a save. The header's
  // Cancel isn't tied to it.
  const { isIO, saveEmail } = useThirdPartyEmail()
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={goBack} />
      <Content style={styles.page}>
        <Heading align="center">
          Are you sure you want to disable notifications to this email address?
        </Heading>
        <Typography align="center">{email}</Typography>
      </Content>
      <Footer>
        <Button title="Cancel" type="outline" block loading={isIO} disabled={isIO} onPress={goBack} />
        <Button
          title="Remove this email"
          block
          loading={isIO}
          disabled={isIO}
          onPress={() => saveEmail(null)}
        />
      </Footer>
    </Layout>
  )
}

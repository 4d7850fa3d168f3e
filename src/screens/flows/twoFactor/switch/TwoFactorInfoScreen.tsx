/*
 * Explains two-factor authentication and offers the switch that applies. is2FAEnabled on the
 * stored client picks the control: a text button within the content when it is on, a footer button
 * when it is off. Both call goOn, so the flow gets the same 'next' without a direction.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { useAppSelector, useFlowReport } from '@/hooks'
import { getClient, is2FAEnabled } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, Picture, TextButton } from '@/ui'

const { grid, margin, isSmallDevice } = Metrics

/**
 * flexGrow with justifyContent centres short content and still lets longer content scroll. The
 * picture stays 280 wide on every phone; only its height drops, from 220 to 120.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 6 },
  // On a small phone the way on must not lie below the edge.
  picture: { width: 280, height: isSmallDevice ? 120 : 220, alignSelf: 'center' },
})

/** What the second factor is good for; it leads to switching it on or off. */
export const TwoFactorInfoScreen = () => {
  const report = useFlowReport('TwoFactorInfoScreen')
  const isOn = is2FAEnabled(useAppSelector(getClient))
  const goOn = () => report('next')
  // With the factor on there is no footer, so the layout keeps the bottom inset.
  return (
    <Layout safeBottom={isOn}>
      <Header rightPartText="Close" onRightPartClick={() => report('cancel')} />
      <Content scrollable style={styles.page}>
        <Heading align="center">How 2-factor authentication helps protect your account</Heading>
        <Typography align="center">
          With 2-factor authentication, when you log in to your Brimvale account from another device you will
          need to authorise that access using your mobile phone app.
        </Typography>
        <Picture source="screens.flows.twoFactor.phone" contentFit="contain" style={styles.picture} />
        {isOn && <TextButton title="Do you want to disable 2-factor authentication?" onPress={goOn} />}
      </Content>
      {!isOn && (
        <Footer type="paper">
          <Button title="Activate 2-factor authentication" block onPress={goOn} />
        </Footer>
      )}
    </Layout>
  )
}

/*
 * Gives two numbered hints to a client whose push doesn't arrive: turn notifications on, or write
 * to the help centre. It holds no state, and Close simply returns to the screen below, so the
 * login goes on.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { goBack } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Content, Heading, Layout, Picture } from '@/ui'
import { HelpCentreLine } from '../HelpCentreLine'
import { styles } from '../styles'

/**
 * The number keeps its own width and the text takes the rest of the row, so long lines wrap beside
 * the number and not under it.
 */
const point = StyleSheet.create({ row: { flexDirection: 'row', gap: Metrics.grid * 2 }, text: { flex: 1 } })

export const NotificationHelpScreen = () => (
  <Layout safeBottom>
    <Header rightPartText="Close" onRightPartClick={goBack} />
    <Content scrollable style={styles.page}>
      <Picture source="screens.flows.auth.twoFactor.logo" contentFit="contain" style={styles.picture} />
      <Heading align="center">Not receiving notifications?</Heading>
      <View style={point.row}>
        <Typography>1.</Typography>
        <Typography style={point.text}>
          Your Brimvale app notifications may be disabled. Go to your phone settings and turn on
          notifications.
        </Typography>
      </View>
      <View style={point.row}>
        <Typography>2.</Typography>
        <HelpCentreLine
          text="If you have lost your phone or need assistance please contact us through the"
          link="Help Centre"
          align="left"
          style={point.text}
        />
      </View>
    </Content>
  </Layout>
)

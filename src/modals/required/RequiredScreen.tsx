import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { links } from '@/device'
import { getEndpoints } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, Picture, TextLink } from '@/ui'

const { grid, margin, isSmallDevice } = Metrics

const styles = StyleSheet.create({
  content: { paddingTop: isSmallDevice ? 0 : grid * 6, paddingHorizontal: margin, gap: grid * 8 },
  title: { gap: grid * 4 },
  picture: { width: 180, height: 180, alignSelf: 'center' },
})

/** All there is while the platform insists on two-factor authentication, which is set up on its web site. */
export const RequiredScreen = () => {
  const { handleHelpCentreAsync } = useBrimvaleLinks()
  return (
    <Layout>
      <Header />
      <Content scrollable hasTransparentFooter style={styles.content}>
        <View style={styles.title}>
          <Heading align="center">Two-factor authentication setup required</Heading>
          <Typography align="center">
            Two-factor authentication is required to access your Brimvale account. To avoid any disruption,
            set it up now.
          </Typography>
        </View>
        <Picture source="screens.flows.auth.twoFactor.logo" contentFit="contain" style={styles.picture} />
        <Typography size={14} lineHeight="small" align="center">
          {'If you can’t access your inbox, contact us via the\u00a0'}
          <TextLink lineHeight="small" onPress={handleHelpCentreAsync}>
            {'Help\u00a0Centre'}
          </TextLink>
          .
        </Typography>
      </Content>
      <Footer type="transparent" hasFade>
        <Button title="Set up on web" block onPress={() => links.openURL(getEndpoints().brimvale.host)} />
      </Footer>
    </Layout>
  )
}

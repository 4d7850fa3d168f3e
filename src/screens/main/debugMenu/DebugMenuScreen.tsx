import { StyleSheet, View } from 'react-native'
import { Header, ListItem } from '@/components'
import { getVersion, navigate } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, CopyTypography, Icon, Layout } from '@/ui'
import { sendTestException, sendTestMessage } from './crashTests'
import { usePushToken } from './usePushToken'

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    build: { gap: margin, padding: margin },
    arrow: { tintColor: colors.contentOnBackgroundMinor },
    token: { flex: 1, minWidth: 0 },
    version: { color: colors.contentOnBackgroundMinor },
  })

const rows = [
  { title: 'Change API endpoint', open: () => navigate('DebugMenuNavigator', 'ChangeUrlScreen') },
  { title: 'Local features', open: () => navigate('DebugMenuNavigator', 'LocalFeaturesScreen') },
  { title: 'New components preview', open: () => navigate('DebugMenuNavigator', 'ComponentsCanvasScreen') },
  { title: 'Send test sentry exception', open: sendTestMessage },
  { title: 'Send test sentry JS exception', open: sendTestException },
]

/** For developers and testers: never opened in the clients' own build. */
export const DebugMenuScreen = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const pushToken = usePushToken()
  return (
    <Layout>
      <Header title="Debug menu" hasBackButton />
      <Content scrollable>
        {rows.map(({ title, open }) => (
          <ListItem
            key={title}
            title={title}
            rightPart={<Icon size={16} source="arrowRight" tintColor={styles.arrow.tintColor} />}
            onPress={open}
          />
        ))}
        <View style={styles.build}>
          <Typography size={14}>Push token</Typography>
          <CopyTypography label="Push token" copyValue={pushToken} size={14} style={styles.token}>
            {pushToken}
          </CopyTypography>
          <Typography size={12} style={styles.version}>
            {getVersion()}
          </Typography>
        </View>
      </Content>
    </Layout>
  )
}

import { StyleSheet } from 'react-native'
import { deviceInfo } from '@/device'
import { useAppSelector } from '@/hooks'
import { getVersion, navigate } from '@/services'
import { getDataLoadedStatus } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Layout } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { padding: Metrics.margin },
    version: { color: colors.contentOnBackgroundMinor },
  })

export const MoreScreen = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const isDataLoaded = useAppSelector(getDataLoadedStatus)
  const isRelease = deviceInfo.build.environment === 'release'
  return (
    <Layout>
      {isDataLoaded && (
        <Content scrollable hasTabBar style={styles.content}>
          <Typography
            size={12}
            onPress={isRelease ? undefined : () => navigate('DebugMenuNavigator', 'DebugMenuScreen')}
            style={styles.version}
          >
            {`App version: ${getVersion()}`}
          </Typography>
        </Content>
      )}
    </Layout>
  )
}

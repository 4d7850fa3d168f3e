/*
 * Lists the menu sections as rows above the app's version. The layout stays empty until the store
 * reports its data as loaded. useMore supplies the rows and also the handler for a press on the
 * version.
 */
import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getVersion } from '@/services'
import { getDataLoadedStatus } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Layout } from '@/ui'
import { MenuRow } from '../MenuRow'
import { useMore } from './useMore'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    version: { margin: Metrics.margin, color: colors.contentOnBackgroundMinor },
  })

export const MoreScreen = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const isDataLoaded = useAppSelector(getDataLoadedStatus)
  // The title of a section serves as its key, so no two sections may share one.
  const { sections, handleDebug } = useMore()
  return (
    <Layout>
      {isDataLoaded && (
        <Content scrollable hasTabBar>
          {sections.map((section) => (
            <MenuRow key={section.title} {...section} />
          ))}
          <Typography size={12} onPress={handleDebug} style={styles.version}>
            {`App version: ${getVersion()}`}
          </Typography>
        </Content>
      )}
    </Layout>
  )
}

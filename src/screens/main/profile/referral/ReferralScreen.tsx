/*
 * Draws the referral page: a blue top, the introduction, a card with the link, and the numbered
 * steps, all in one scrolling area under a header that lies over it. `useReferralScreen` supplies
 * the texts, the link and the copy handler. Scroll events go to `useFadingHeader`, whose opacity
 * comes back to the header's background.
 */
import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FadingHeader, useFadingHeader } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Button, Card, Content, Heading, Icon, Layout, Picture } from '@/ui'
import { ReferralSteps } from './ReferralSteps'
import { useReferralScreen } from './useReferralScreen'

const { grid, headerHeight, margin } = Metrics

/**
 * Takes the theme because several colours come from it. It stands outside the component, so
 * `useStyleSheet` gets the same function on each render.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    top: { alignItems: 'center', paddingHorizontal: margin, backgroundColor: colors.backgroundBlue },
    title: { color: colors.contentOnColorWhite },
    topPicture: { width: 287, height: 287 },
    body: { padding: margin, paddingTop: grid * 8, gap: grid * 8 },
    card: { padding: margin, gap: margin },
    link: { alignItems: 'center', gap: grid * 2 },
    address: { alignSelf: 'stretch' },
    picture: { alignSelf: 'center', width: 250, height: 245 },
    header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.backgroundBlue },
  })

/** The client's link for friends, and what it can earn. */
export const ReferralScreen = () => {
  const { link, introduction, firstSteps, lastSteps, handlePressCopy } = useReferralScreen()
  // The handler and the opacity belong together: one goes to `Content`, the other to
  // `FadingHeader`, and the header can follow the scroll only if both come from the same call.
  const { handleScroll, headerTopOpacity } = useFadingHeader()
  const { colors } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  // The header is positioned absolutely and takes no room in the layout, so the blue top is padded
  // by `headerHeight` plus this inset. With an inset of 47 the heading starts 47 lower than
  // `headerHeight`; without the padding it would begin beneath the header.
  const { top } = useSafeAreaInsets()
  // A screen can stay mounted while another one covers it, so the light status bar is rendered
  // only during focus. Otherwise its style would carry over to the other screen.
  const isFocused = useIsFocused()
  return (
    <Layout safeBottom>
      {isFocused && <StatusBar style="light" />}
      <Content scrollable onScroll={handleScroll}>
        <View style={[styles.top, { paddingTop: headerHeight + top }]}>
          <Heading size={36} align="center" style={styles.title}>
            Refer a friend
          </Heading>
          <Picture source="screens.main.referral.header" contentFit="contain" style={styles.topPicture} />
        </View>
        <View style={styles.body}>
          <Typography size={18} align="center">
            {introduction}
          </Typography>
          <Card contentStyle={styles.card}>
            <View style={styles.link}>
              <Icon size={32} source="pound" tintColor={colors.primary} />
              <Heading size={20} align="center">
                Referral link
              </Heading>
              <Typography align="center" style={styles.address}>
                {link}
              </Typography>
            </View>
            <Button title="Copy link" type="secondary" block icon="copy" onPress={handlePressCopy} />
          </Card>
          <Picture source="screens.main.referral.content" contentFit="contain" style={styles.picture} />
          <Heading size={32} align="center">
            What to do next?
          </Heading>
          <ReferralSteps first={firstSteps} last={lastSteps} />
        </View>
      </Content>
      <FadingHeader
        title="Refer a friend"
        backgroundOpacity={headerTopOpacity}
        tintColor={colors.contentOnColorWhite}
        containerStyle={styles.header}
      />
    </Layout>
  )
}

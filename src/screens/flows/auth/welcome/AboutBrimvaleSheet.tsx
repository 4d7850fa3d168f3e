/*
 * Shows a sheet that presents the platform: a slogan, a picture, the two services with their
 * prices and a link to the costs. Its footer leads into the sign-up by closing the sheet and
 * opening the choice of client type. The caller controls the sheet through ref, and the component
 * uses its own sheetRef to dismiss it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigate } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheetFooter, useBrimvaleLinks, useSheetRef } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading, Picture, Touchable } from '@/ui'
import { Service } from './Service'

const { grid, margin } = Metrics

/**
 * The gradient is taken out of the layout and pinned to the bottom of the band, across its full
 * width. It comes before the phone in the tree, so the phone is drawn over it and can still fill
 * the band's whole height of 224.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    slogan: { marginTop: grid * 2, paddingHorizontal: margin },
    band: { height: 224, marginTop: grid * 6, justifyContent: 'flex-end' },
    gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, height: grid * 15 },
    phone: { flex: 1 },
    services: { paddingHorizontal: margin },
    costs: { alignSelf: 'center', marginTop: grid * 2 },
    link: { color: colors.contentOnBackgroundPrimary },
  })

/** What the platform offers, for whoever is not a client yet. */
export const AboutBrimvaleSheet = ({ ref }: { ref: Ref<BottomSheetHandle> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useSheetRef(ref)
  // Added to the margin as padding under the scrolled content, so that the last link can be
  // scrolled clear of the footer.
  const { contentMarginBottom } = useBottomSheetFooter()
  const { handlePressOnCosts } = useBrimvaleLinks()
  // The sheet is told to close before the navigation starts, so it isn't left open over the next
  // screen. Should the ref be empty, the navigation still goes ahead.
  const handleGetStarted = () => {
    sheetRef.current?.dismiss()
    navigate('Auth', 'ClientTypeScreen')
  }
  // The first service passes its price apart from the text, to have it coloured; the second names
  // its yearly 0.25% within the sentence and passes no price.
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer>
          <Button title="Get started" type="secondary" block onPress={handleGetStarted} />
        </Footer>
      }
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: contentMarginBottom + margin }}>
        <Heading align="center">What is Brimvale?</Heading>
        <Typography align="center" style={styles.slogan}>
          {'An investment platform that costs you less\r and gives you more'}
        </Typography>
        <View style={styles.band}>
          <Picture source="screens.flows.auth.about.gradient" contentFit="fill" style={styles.gradient} />
          <Picture source="screens.flows.auth.about.phone" contentFit="contain" style={styles.phone} />
        </View>
        <View style={styles.services}>
          <Service
            picture="screens.flows.auth.about.diy"
            title="Do-it-yourself investing"
            text="Our do-it-yourself service lets you pick and manage your own investments for"
            price="FREE"
          />
          <Service
            picture="screens.flows.auth.about.managed"
            title="Managed portfolios"
            text="Let Brimvale do the work — we'll build and manage an investment portfolio for you for 0.25% a year"
          />
          <Touchable
            accessibilityRole="link"
            hitSlop={grid * 2}
            onPress={handlePressOnCosts}
            style={styles.costs}
          >
            <Typography style={styles.link}>More on costs</Typography>
          </Touchable>
        </View>
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

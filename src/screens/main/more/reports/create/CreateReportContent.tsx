/*
 * Shows one message at a time, with a button that opens the report sheet or, once an order has an
 * outcome, leads back. The sheet answers through `onSubmit` and `onError`; `finish` stores the
 * result, which picks the next message, and closes the sheet. Leaving the tab clears the outcome,
 * so the first offer stands there again on return.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { getVisiblePortfolios } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Icon } from '@/ui'
import { CreateReportSheet } from './CreateReportSheet'

interface Message {
  icon: 'pdf' | 'clock' | 'warning'
  title?: string
  text?: string
  note?: string
}

/**
 * Two entries share this: `failed` takes it as it is, and `refused` adds a text to the same icon
 * and title.
 */
const failed: Message = { icon: 'warning', title: "Report can't be generated" }

const messages = {
  initial: {
    icon: 'pdf',
    text: 'You can create custom reports in PDF or CSV format by clicking the button below',
    note: 'All reports are subject to the full list of notes & disclaimers found in your Full client valuation report',
  },
  generating: {
    icon: 'clock',
    title: 'Report is being generated',
    text: 'We will send you an email and a push notification as soon as your report is ready for download',
  },
  failed,
  refused: { ...failed, text: 'You held no taxable portfolios during this\nreporting period' },
  noPortfolios: { icon: 'pdf', text: 'You held no taxable portfolios during this reporting period' },
} satisfies Record<string, Message>

/**
 * Only what follows an order is stored. `initial` and `noPortfolios` are worked out while
 * rendering.
 */
type Outcome = 'generating' | 'failed' | 'refused'

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) => ({
  ...StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: margin, padding: margin * 2 },
    note: { color: colors.contentOnBackgroundMinor },
  }),
  iconColor: colors.primary,
})

/** Offers a report of the client's own choice, and tells how the order went. */
export const CreateReportContent = ({ isActive, onBack }: { isActive: boolean; onBack: () => void }) => {
  const { iconColor, ...styles } = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  const hasPortfolios = useAppSelector((state) => getVisiblePortfolios(state).length > 0)
  const [outcome, setOutcome] = useState<Outcome>()
  // React allows a component to set its own state while rendering and renders it again at once.
  // Testing `outcome` first ends this after one pass; without that test the inactive tab would set
  // state on every pass.
  if (outcome && !isActive) setOutcome(undefined)

  const finish = (result: Outcome) => {
    setOutcome(result)
    // Closing the sheet also resets its form, through the sheet's `onDismiss`.
    sheetRef.current?.dismiss()
  }

  // Having no visible portfolios outweighs any outcome. Otherwise an undefined outcome falls back
  // to `initial`.
  const { icon, title, text, note }: Message =
    messages[hasPortfolios ? (outcome ?? 'initial') : 'noPortfolios']
  // Undefined for `initial` and `noPortfolios`, which have no title.
  useAnnouncement(title)
  return (
    <>
      <Content scrollable style={styles.page}>
        <Icon size={64} source={icon} tintColor={icon === 'warning' ? undefined : iconColor} />
        {title && (
          <View role="status">
            <Heading size={20} lineHeight="medium" align="center">
              {title}
            </Heading>
          </View>
        )}
        {text && <Typography align="center">{text}</Typography>}
        {note && (
          <Typography size={14} align="center" style={styles.note}>
            {note}
          </Typography>
        )}
      </Content>
      <Footer>
        {outcome ? (
          <Button title="Continue" block onPress={onBack} />
        ) : (
          <Button
            title="Create report"
            block
            disabled={!hasPortfolios}
            onPress={() => sheetRef.current?.present()}
          />
        )}
      </Footer>
      <CreateReportSheet
        ref={sheetRef}
        onSubmit={() => finish('generating')}
        onError={(isRefused) => finish(isRefused ? 'refused' : 'failed')}
      />
    </>
  )
}

import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Anchor, Heading } from '@/ui'
import { AddRow } from '../AddRow'
import { sectionTitles } from '../section/sectionTitles'
import { TourStop } from '../tour/Tour'
import { TransferRow } from '../transfers/TransferRow'

interface InvitationProps {
  /**
   * General accounts are left out: the transfer row is drawn here without a condition, and
   * PortfolioSection withholds it from GIA.
   */
  type: 'ISA' | 'SIPP'
  title: string
  note: string
  /** Beside the heading. */
  help?: ReactNode
  onPress: () => void
}

const { grid } = Metrics

/**
 * The heading has the same minimum height as the row in SectionHeader, grid * 11.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    heading: { flexDirection: 'row', alignItems: 'center', gap: grid, minHeight: grid * 11 },
    transfer: { marginTop: grid * 3 },
    note: { color: colors.contentOnBackgroundMinor },
  })

/** Invites the client to open an account, in the place where its section will be. */
export const Invitation = ({ type, title, note, help, onPress }: InvitationProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View>
      <View style={styles.heading}>
        <Heading size={20}>{sectionTitles[type]}</Heading>
        {help}
      </View>
      <Anchor name={`open-${type}-declaration`}>
        <TourStop id={`open-${type}-declaration`}>
          <AddRow title={title} onPress={onPress} />
        </TourStop>
      </Anchor>
      <Typography size={14} style={styles.note}>
        {note}
      </Typography>
      <View style={styles.transfer}>
        <TransferRow type={type} />
      </View>
    </View>
  )
}

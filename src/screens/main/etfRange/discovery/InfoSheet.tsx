/*
 * Holds the fixed text about the portfolios in a bottom sheet with a cancel in its header. It
 * keeps no state of its own: whoever passes the ref opens it by calling present on the handle.
 */
import type { Ref } from 'react'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage } from '@/sheets'
import { Typography } from '@/theme'
import { Heading } from '@/ui'

/**
 * Each text is also the React key of its paragraph, so no two may be the same. The order here is
 * the order on the sheet.
 */
const paragraphs = [
  'Our Morrowfold portfolios are actively managed, ready-made portfolios. They are built and managed by Brimvale’s investment team, and aim at long-term returns at the level of risk that you choose.',
  'Each one is pre-built to a standard risk rating, with 20%, 40%, 60%, 80% or 100% equity exposure, and invests in global shares and bonds through passive, index-tracking ETFs.',
  'A higher equity exposure offers the chance of higher returns over the long term, but is riskier over the short term.',
  'You pick the portfolio that fits your goals, your timeline and how comfortable you are with risk. We handle the day-to-day management, the asset allocation and the rebalancing.',
]

/** What the Morrowfold portfolios are. */
export const InfoSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => (
  <BottomSheet ref={ref} headerProps={{ hasCancel: true }}>
    <SheetPage>
      <Heading align="center">Morrowfold portfolios</Heading>
      {paragraphs.map((paragraph) => (
        <Typography key={paragraph}>{paragraph}</Typography>
      ))}
    </SheetPage>
  </BottomSheet>
)

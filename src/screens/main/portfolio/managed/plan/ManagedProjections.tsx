/*
 * Lays out the plan pane from top to bottom: a funding prompt for the portfolio, a tinted box that
 * explains the tool, and the projections with their disclaimer. It keeps no state of its own: the
 * pane's props go on whole to FutureProjections, and FundingPrompt gets the portfolio alone. The
 * box speaks of an "Apply changes" button that isn't drawn here but by PlanButtons, so the text
 * only makes sense where both are on the page.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { FundingPrompt } from './FundingPrompt'
import { FutureProjections } from './FutureProjections'
import type { PlanPaneProps } from './useManagedPerformance'

const { grid, margin } = Metrics

/**
 * Takes the theme as an argument, so that useStyleSheet can supply the colours.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    explanation: { padding: margin, borderRadius: grid * 2.5, backgroundColor: colors.secondarySurface10 },
    text: { color: colors.contentOnBackgroundMinor },
  })

/**
 * Names the inputs that a projection rests on, so it has to change along with them.
 */
const disclaimer =
  'The chart should only be used as an indication of the range of potential outcomes based on the portfolio allocation you selected above, as well as the initial and monthly investments and time horizon. The information provided does not constitute advice or a promise of future outcomes. Brimvale’s optimal portfolio is based only on the information you have provided as part of the risk questionnaire. If you hold your portfolio within our SIPP account you should consider the effects of tax relief and accounts fees which are not included in these projections.'

/** The plan as it goes with the old questionnaire: the risk stands among the fields, and there is no past. */
export const ManagedProjections = (props: PlanPaneProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <>
      <FundingPrompt portfolio={props.portfolio} />
      <View style={styles.explanation}>
        <Typography size={14} style={styles.text}>
          The tool below provides illustrations of the performance your portfolio could achieve. You can use
          it to see how changing the amount you invest, your portfolio’s risk level, and time horizon, could
          alter your returns. To apply changes to your actual portfolio click on the Apply changes button
          below.
        </Typography>
      </View>
      <FutureProjections {...props} disclaimer={disclaimer} />
    </>
  )
}

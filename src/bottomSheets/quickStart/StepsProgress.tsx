/*
 * Shows the current step's title and, under it, a row of three labels for frequency, day and
 * amount. The labels are built from the draft in the store, so answers given so far replace the
 * general names. Labels up to the current step can be pressed and report their step number through
 * `onSelectStep`; the later ones are dimmed and disabled.
 */
import { StyleSheet, View } from 'react-native'
import { useKeyboardState } from 'react-native-keyboard-controller'
import { useAnnouncement } from '@/device'
import { useAppSelector } from '@/hooks'
import { frequencyName, weekDays } from '@/services'
import { PromoText, PromoTitle } from '@/sheets'
import type { QuickStartDraft } from '@/store'
import { getDraftQuickStart } from '@/store'
import { LightColors, Metrics } from '@/theme'
import { Touchable, useLargeLetters } from '@/ui'

interface StepsProgressProps {
  title: string
  /** 1 is the frequency, 2 the day, 3 the amount. */
  currentStepIndex: number
  /**
   * Gets the same count as `currentStepIndex`, starting at 1, and not a position in the caller's
   * list of steps.
   */
  onSelectStep: (index: number) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  progress: { marginTop: margin * 2, paddingHorizontal: margin, gap: grid * 3 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  label: { minHeight: 44, justifyContent: 'center' },
  hidden: { display: 'none' },
  // The sheet has one colour in both looks.
  ahead: { color: LightColors.contentOnColorMinor },
})

const getDayLabel = (index: number, { frequency, day_of_month, start_day_week }: QuickStartDraft) => {
  // The day is still ahead here, so a day left in the draft from earlier is not shown as an
  // answer.
  if (index === 1) return 'Start Day'
  if (index === 2) return frequency === 'MONTHLY' ? 'Monthly payment day' : 'Start day'
  // A day of the month wins over a weekday. With `day_of_month` 15 the label is "Payment at day
  // 15", whatever `start_day_week` holds.
  if (day_of_month) return `Payment at day ${day_of_month}`
  // The ids in `weekDays` are strings, hence the conversion before comparing. A missing or unknown
  // day matches none and gives the general name.
  return weekDays.find(({ id }) => id === String(start_day_week))?.name ?? 'Start Day'
}

/** The step's title over the answers so far, which lead back to their steps. */
export const StepsProgress = ({ title, currentStepIndex, onSelectStep }: StepsProgressProps) => {
  const draft = useAppSelector(getDraftQuickStart)
  useAnnouncement(title)
  const isKeyboardShown = useKeyboardState(({ isVisible }) => isVisible)
  const isLarge = useLargeLetters()
  // Then the progress and the keyboard leave no room for the field between them.
  const isCramped = isLarge && isKeyboardShown
  // The frequency is named only once its step is passed. On step 1 the label stays general even if
  // the draft already has an answer.
  const labels = [
    currentStepIndex > 1 && draft.frequency ? frequencyName(draft.frequency) : 'Frequency',
    ` — ${getDayLabel(currentStepIndex, draft)}`,
    ' — Amount',
  ]
  // Cramped content is hidden by style and stays mounted, so it comes back unchanged when the
  // keyboard closes.
  return (
    <View style={[styles.progress, isCramped && styles.hidden]}>
      <View role="status">
        <PromoTitle>{title}</PromoTitle>
      </View>
      <View style={styles.row}>
        {labels.map((label, index) => {
          // The labels count from 0 and the steps from 1. On step 2, labels 0 and 1 can be pressed
          // and label 2, the amount, is ahead.
          const isAhead = currentStepIndex <= index
          return (
            <Touchable
              key={label}
              disabled={isAhead}
              onPress={() => onSelectStep(index + 1)}
              style={styles.label}
            >
              <PromoText style={isAhead && styles.ahead}>{label}</PromoText>
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}

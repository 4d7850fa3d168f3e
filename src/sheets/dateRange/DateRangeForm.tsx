/*
 * Lets the client set the first and the last day of a period and hands both over on "Apply".
 * Pressing a field makes it the one being picked, which opens a single calendar shared by both
 * fields; a choice there is written into that end of the range. Both ends are checked again on
 * each drawing, and "Apply" is disabled while either is invalid. Nothing reaches the caller before
 * that press.
 */
import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import type { DateRange } from '@/services'
import { formatDate } from '@/services'
import { Metrics } from '@/theme'
import { Button } from '../../ui/Button'
import { DatePicker } from '../../ui/DatePicker'
import { Footer } from '../../ui/Footer'
import { InputHelperText } from '../../ui/input/InputHelperText'
import { InputLabel } from '../../ui/input/InputLabel'
import { PressableInput } from '../../ui/input/PressableInput'

/**
 * The limits min and max go to the calendar alone; the form's own check doesn't read them.
 */
export interface DateRangeFormProps {
  /** What the fields start from; else today. */
  values?: DateRange
  min?: Date
  /** "now" is read when the sheet opens: its owner may have been drawn yesterday. */
  max?: Date | 'now'
  onSelect: (range: DateRange) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: margin, paddingHorizontal: margin, paddingTop: grid * 5 },
  field: { flex: 1 },
  error: { minHeight: grid * 5 },
})

/**
 * The names are keys of DateRange, so one index serves the range, the validity and the field being
 * picked.
 */
const fields = [
  ['from', 'From'],
  ['to', 'To'],
] as const

/**
 * Whether the calendar is a part of the sheet, as on an iPhone. That reports each turn of its month and year, too: it
 * stays until its field is pressed again.
 */
const isWithinSheet = () => Platform.OS === 'ios'

export const DateRangeForm = ({ values, min, max, onSelect }: DateRangeFormProps) => {
  // Read once, when the form mounts, so the default range, the "now" limit and the check for a
  // future day all agree however long the form stays open.
  const [now] = useState(() => new Date())
  // The values count at mounting only. DateRangeSheet therefore gives the form a key made of both
  // times, so that new values start a new form.
  const [range, setRange] = useState(values ?? { from: now, to: now })
  // The end whose calendar is open; undefined when none is.
  const [picking, setPicking] = useState<keyof DateRange>()

  // Compares days, not moments: from 18:00 to 09:00 on the same day is a valid period of one day,
  // which a plain comparison would call reversed.
  const isReversed = startOfDay(range.from) > startOfDay(range.to)
  // A reversed period marks both fields. A first day after today marks "From" as well: the start
  // of today is never later than now, while the start of tomorrow is.
  const isInvalid = { from: isReversed || startOfDay(range.from) > now, to: isReversed }

  const closePicker = () => {
    // Within the sheet this does nothing, for a choice there may be just a turn of the month.
    // Elsewhere the choice or the dismissal ends the picking.
    if (!isWithinSheet()) setPicking(undefined)
  }
  return (
    <>
      <View style={styles.fields}>
        {fields.map(([name, label]) => {
          const day = formatDate(range[name].toISOString())
          // Where the calendar isn't part of the sheet, the error of the field being picked waits
          // until the picking ends.
          const hasError = isInvalid[name] && (picking !== name || isWithinSheet())
          return (
            <View key={name} style={styles.field}>
              <InputLabel title={label} />
              <PressableInput
                accessibilityLabel={`${label} ${day}`}
                value={day}
                focused={picking === name}
                error={hasError}
                onPress={() => setPicking(picking === name ? undefined : name)}
              />
              <View style={styles.error}>
                <InputHelperText title={hasError ? 'Invalid date' : undefined} error />
              </View>
            </View>
          )
        })}
      </View>
      {picking && (
        <DatePicker
          value={range[picking]}
          minimumDate={min}
          maximumDate={max === 'now' ? now : max}
          onSelect={(date) => {
            // Replaces one end and keeps the other, even if the two are now reversed. That shows
            // as an error instead of moving a day the client has set.
            setRange({ ...range, [picking]: date })
            closePicker()
          }}
          onDismiss={closePicker}
        />
      )}
      <Footer>
        <Button
          title="Apply"
          block
          disabled={isInvalid.from || isInvalid.to}
          onPress={() => onSelect(range)}
        />
      </Footer>
    </>
  )
}

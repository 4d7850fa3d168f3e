import DateTimePicker from '@react-native-community/datetimepicker'
import { useLayoutEffect } from 'react'
import { Platform } from 'react-native'
import { activity } from './activity'
import { scenes } from './scenes'

export interface DatePickerProps {
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  isDark?: boolean
  /** Of the buttons and the chosen day, where the device leaves it to the app. */
  accentColor?: string
  /** Gets the chosen day, in the client's own time zone. */
  onSelect: (date: Date) => void
  onDismiss: () => void
}

/** The phone's own calendar: open for as long as it is drawn. */
export const DatePicker = ({ isDark = false, onSelect, ...rest }: DatePickerProps) => {
  // An iPhone draws it within the page, where it covers nothing.
  useLayoutEffect(() => (Platform.OS === 'ios' ? undefined : scenes.lookAway()), [])
  return (
    <DateTimePicker
      {...rest}
      mode="date"
      // By default iOS only draws a small button, which opens the calendar at another press.
      display={Platform.OS === 'ios' ? 'inline' : 'default'}
      themeVariant={isDark ? 'dark' : 'light'}
      onValueChange={(_, date) => activity.heardBy(onSelect)(date)}
    />
  )
}

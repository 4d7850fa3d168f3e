import type { DatePickerProps } from '@/device'
import { DatePicker as DevicePicker } from '@/device'
import { useTheme } from '@/theme'

/** Draw it while the client chooses a day: it opens by itself. */
export const DatePicker = (props: DatePickerProps) => {
  const { isDark } = useTheme().theme
  return <DevicePicker isDark={isDark} {...props} />
}

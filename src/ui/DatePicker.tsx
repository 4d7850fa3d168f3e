import type { DatePickerProps } from '@/device'
import { DatePicker as DevicePicker } from '@/device'
import { useTheme } from '@/theme'

/** Draw it while the client chooses a day: it opens by itself. */
export const DatePicker = (props: DatePickerProps) => {
  const { isDark, colors } = useTheme().theme
  return <DevicePicker isDark={isDark} accentColor={colors.contentOnBackgroundPrimary} {...props} />
}

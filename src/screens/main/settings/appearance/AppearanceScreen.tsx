/*
 * Offers the themes as a group of radio rows. A press goes to `setTheme`, and the mark follows the
 * choice in the store, so no state is kept here.
 */
import { ListItem } from '@/components'
import { useAppSelector } from '@/hooks'
import { getAppTheme } from '@/store'
import type { ThemeChoice } from '@/theme'
import { Typography, useTheme } from '@/theme'
import { Card, RadioButton } from '@/ui'
import { SettingsPage } from '../SettingsPage'

/**
 * Shown in this order; the final entry is the one passed `isLast`.
 */
const choices: { value: ThemeChoice; title: string }[] = [
  { value: 'light', title: 'Light theme' },
  { value: 'dark', title: 'Dark theme' },
  { value: 'system', title: 'Device default' },
]

export const AppearanceScreen = () => {
  const { setTheme } = useTheme()
  // This is the choice, not the theme in effect: 'system' marks 'Device default' whether the page
  // is light or dark.
  const chosen = useAppSelector(getAppTheme)
  return (
    <SettingsPage>
      <Typography accessibilityRole="header">Theme</Typography>
      <Card>
        {choices.map(({ value, title }, index) => (
          <ListItem
            key={value}
            accessibilityRole="radio"
            accessibilityState={{ checked: value === chosen }}
            title={title}
            rightPart={<RadioButton checked={value === chosen} />}
            isLast={index === choices.length - 1}
            onPress={() => setTheme(value)}
          />
        ))}
      </Card>
    </SettingsPage>
  )
}

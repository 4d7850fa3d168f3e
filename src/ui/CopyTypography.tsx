import { StyleSheet } from 'react-native'
import { clipboard } from '@/device'
import { NotificationService } from '@/services'
import type { TypographyProps } from '@/theme'
import { Typography, useTheme } from '@/theme'
import { Icon } from './Icon'
import { Touchable } from './Touchable'

type CopyTypographyProps = TypographyProps & {
  copyValue?: string
  /** Names the value in the confirmation: "{label} copied". */
  label?: string
  iconColor?: string
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})

export const CopyTypography = ({ children, copyValue, label, iconColor, ...rest }: CopyTypographyProps) => {
  const { theme } = useTheme()
  const handlePress = async () => {
    if (copyValue === undefined || copyValue === null) return
    try {
      await clipboard.copy(copyValue)
    } catch {
      return // nothing was copied, so nothing is confirmed
    }
    NotificationService.showSuccess(`${label} copied`)
  }
  return (
    <Touchable
      accessibilityHint={label && `Copies the ${label.toLowerCase()}`}
      hitSlop={10}
      onPress={handlePress}
      style={styles.container}
    >
      <Typography {...rest}>{children}</Typography>
      <Icon size={24} source="copy" tintColor={iconColor ?? theme.colors.contentOnBackground} />
    </Touchable>
  )
}

import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'

export interface MenuEntry {
  title: string
  subtitle?: string
  icon?: IconName<24>
  /** Stands before the arrow, such as "On". */
  value?: string
  hasArrow?: boolean
  /** Shown unless false. */
  visible?: boolean
  onPress: () => unknown
}

export const getVisible = (entries: MenuEntry[]) => entries.filter(({ visible = true }) => visible)

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid * 2 },
})

/** A row of the profile's and the settings' menus. */
export const MenuRow = ({ title, subtitle, icon, value, hasArrow = true, onPress }: MenuEntry) => {
  const { colors } = useTheme().theme
  return (
    <ListItem
      title={title}
      subtitle={subtitle}
      leftPart={icon && <Icon size={24} source={icon} tintColor={colors.contentOnBackgroundAdditional} />}
      rightPart={
        <View style={styles.end}>
          {value !== undefined && <Typography lineHeight="small">{value}</Typography>}
          {hasArrow && <Icon size={16} source="arrowRight" tintColor={colors.contentOnBackgroundMinor} />}
        </View>
      }
      onPress={onPress}
    />
  )
}

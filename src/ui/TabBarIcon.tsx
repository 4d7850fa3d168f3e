/*
 * Picks a tab's picture by label and focus: a focused `Dashboard` gives
 * `navigation.tabBar.dashboard.active`.
 */
import { View } from 'react-native'
import type { PicturePath } from '@/theme'
import { iconStyles } from '@/theme'
import { Picture } from './Picture'

type TabBarIconProps = {
  /** The tab's label. */
  name: string
  focused?: boolean
}

export const TabBarIcon = ({ name, focused = false }: TabBarIconProps) => {
  // The cast keeps the compiler from noticing a label that has no picture.
  const source = `navigation.tabBar.${name.toLowerCase()}.${focused ? 'active' : 'inactive'}` as PicturePath
  return (
    <View>
      <Picture source={source} contentFit="contain" style={iconStyles.size24} />
    </View>
  )
}

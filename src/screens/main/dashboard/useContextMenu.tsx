import { useState } from 'react'
import type { MenuItem } from '@/components'
import { useFeatureToggle } from '@/hooks'
import type { IconName } from '@/theme'
import { useTheme } from '@/theme'
import { Icon } from '@/ui'

type Entry = { title: string; icon: IconName<24>; visible: boolean; act: () => void }

/** What a long press offers. It does nothing when there is nothing to choose. */
export const useContextMenu = (entries: Entry[]) => {
  const [isContextMenuVisible, setIsContextMenuVisible] = useState(false)
  const isEditable = useFeatureToggle('editable-dashboard')
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  const hideContextMenu = () => setIsContextMenuVisible(false)

  const contextMenu: MenuItem[] = entries.map(({ title, icon, visible, act }) => ({
    title,
    visible,
    rightPart: <Icon size={24} source={icon} tintColor={contentOnBackgroundAdditional} />,
    onPress: () => {
      act()
      hideContextMenu()
    },
  }))
  const canOpen = isEditable && entries.some(({ visible }) => visible)
  const showContextMenu = canOpen ? () => setIsContextMenuVisible(true) : undefined

  return { contextMenu, isContextMenuVisible, showContextMenu, hideContextMenu }
}

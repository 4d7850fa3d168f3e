import type { ComponentProps } from 'react'
import { Outcome } from '@/components'
import type { ColorName, IconName } from '@/theme'
import { useTheme } from '@/theme'
import { Icon } from '@/ui'

type MessageProps = Omit<ComponentProps<typeof Outcome>, 'icon'> & {
  icon: IconName<80>
  /** For an icon that has no colours of its own. */
  tint?: ColorName
}

/** The body of a screen that only has something to say, under a large icon. */
export const Message = ({ icon, tint, ...rest }: MessageProps) => {
  const { colors } = useTheme().theme
  return <Outcome {...rest} icon={<Icon size={80} source={icon} tintColor={tint && colors[tint]} />} />
}

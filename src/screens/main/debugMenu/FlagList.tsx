import { View } from 'react-native'
import type { Feature } from '@/store'
import { Typography } from '@/theme'
import { UnorderedTypography } from '@/ui'

/** The flags that are on; nothing when none is. */
export const FlagList = ({ title, flags }: { title: string; flags: Feature }) => {
  const names = Object.keys(flags).filter((name) => flags[name])
  if (!names.length) return null
  return (
    <View>
      <Typography weight="semibold">{title}</Typography>
      {names.map((name) => (
        <UnorderedTypography key={name} size={14}>
          {name}
        </UnorderedTypography>
      ))}
    </View>
  )
}

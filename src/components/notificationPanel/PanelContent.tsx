/*
 * Draws an optional icon beside an optional title and a text whose `${name}` marks become links.
 * The text is split by `placeholder`, and `drawPart` looks up each name in `variables`. Cards and
 * plain rows share the layout and differ only in the styles of text and links.
 */
import type { TextProps } from 'react-native'
import { Text, View } from 'react-native'
import type { PanelView } from '@/hooks'
import { Typography } from '@/theme'
import { Icon } from '../../ui/Icon'
import { useSinglePress } from '../../ui/useSinglePress'
import { useNotificationStyles } from './useNotificationStyles'

type PanelContentProps = Pick<PanelView, 'icon' | 'title' | 'description'> & { isOnCard?: boolean }

/** A text split by this has the names of its links at the odd places. */
const placeholder = /\$\{(\w+)\}/

/**
 * A component of its own because `useSinglePress` is a hook, and the number of links changes with
 * the text.
 */
const InlineLink = ({ onPress, ...rest }: TextProps & { onPress: () => void }) => (
  <Text {...rest} accessibilityRole="link" onPress={useSinglePress(onPress)} />
)

/** The icon, the title, and the text with its links. */
export const PanelContent = ({ icon, title, description, isOnCard = false }: PanelContentProps) => {
  const { baseStyles, card } = useNotificationStyles()
  const look = isOnCard ? card : baseStyles
  const { content, variables } = description ?? {}

  const drawPart = (part: string, place: number) => {
    // `See ${faq} now` splits into `See `, `faq` and ` now`. A text that starts with a mark gets
    // an empty first part, so names stay at odd places.
    if (place % 2 === 0) return part
    const link = variables?.[part]
    // An unknown name or a link without a label leaves a gap, not the raw mark.
    if (!link?.label) return null
    return (
      <InlineLink key={place} style={look.link} onPress={link.onPress}>
        {link.label}
      </InlineLink>
    )
  }

  return (
    <View style={baseStyles.row}>
      {icon && <Icon size={24} source={icon.name} tintColor={icon.color} />}
      <View style={baseStyles.column}>
        {title ? (
          <Typography size={14} weight="semibold" style={look.text}>
            {title}
          </Typography>
        ) : null}
        {content ? (
          <Typography size={14} style={look.text}>
            {content.split(placeholder).map(drawPart)}
          </Typography>
        ) : null}
      </View>
    </View>
  )
}

/*
 * Chooses the layout of a panel by its `type`: a pressable card, a plain row, or a banner with a
 * picture for the other types. Card and row share PanelContent, which draws the icon, the title
 * and the text with its links. The banner takes only the title and the image of the description.
 */
import { Pressable } from 'react-native'
import type { PanelView } from '@/hooks'
import { Shadow, useTheme } from '@/theme'
import { outerButtonRole } from '../../ui/outerButtonRole'
import { useSinglePress } from '../../ui/useSinglePress'
import { NotificationPanelWithImage } from './NotificationPanelWithImage'
import { PanelContent } from './PanelContent'
import { useNotificationStyles } from './useNotificationStyles'

const PanelCard = ({ icon, title, description, disabled, onPress }: PanelView) => {
  const { card } = useNotificationStyles()
  const press = useSinglePress(onPress)
  return (
    <Pressable role={outerButtonRole} disabled={disabled} onPress={press}>
      {({ pressed }) => (
        <Shadow hidden={pressed} style={[card.box, disabled && card.disabled, pressed && card.pressed]}>
          <PanelContent {...{ icon, title, description }} isOnCard />
        </Shadow>
      )}
    </Pressable>
  )
}

/** One thing that needs the client's attention, in the layout of its type. */
export const NotificationPanel = (panel: PanelView) => {
  const { primary } = useTheme().theme.colors
  const { code, type, icon, title, description, disabled, onPress } = panel
  if (type === 'CARD') return <PanelCard {...panel} />
  // `onPress` and `disabled` aren't handed on, so a plain row answers only through the links in
  // its text.
  if (type === 'DEFAULT') return <PanelContent {...{ icon, title, description }} />
  // Other types pass no colour, and the banner then uses its own default.
  const isAboutSecurity = type === 'TFA_SETUP_DEADLINE' || type === 'NEW_RECOVERY_PHRASE'
  return (
    <NotificationPanelWithImage
      {...{ code, title, disabled, onPress }}
      image={description?.image}
      isSmall={type === 'PROMO'}
      hasClose={type !== 'NEW_RECOVERY_PHRASE'}
      backgroundColor={isAboutSecurity ? primary : undefined}
    />
  )
}

/*
 * A row with a switch that turns the public link of a portfolio on or off. The row and the switch
 * run the same handler, which sends a request for the opposite of isEnabled. No state is kept here
 * for the outcome: the word, its colour and the switch change when the parent passes a new
 * isEnabled.
 */
import { Text } from 'react-native'
import { ListItem } from '@/components'
import { useBusyPress, usePortfolioOperationsIO } from '@/hooks'
import { Typography, useTheme } from '@/theme'
import { Toggle, unannounced, useSinglePress } from '@/ui'

interface PortfolioSharingToggleProps {
  portfolioId: number
  isEnabled: boolean
}

/** Switches the public link. It shows what the platform holds, never what is merely asked for. */
export const PortfolioSharingToggle = ({ portfolioId, isEnabled }: PortfolioSharingToggleProps) => {
  const { secondary, contentOnBackgroundMinor } = useTheme().theme.colors
  const { changePortfolioSharingIO } = usePortfolioOperationsIO()
  // While the link is on, the request carries is_enabled false, and the other way round. The
  // switch shows loading until it is done.
  const { isBusy, press } = useBusyPress(() =>
    changePortfolioSharingIO({ portfolioId, is_enabled: !isEnabled }),
  )
  // Shared by the row and the switch, so a press on either goes through the same guard.
  const handlePress = useSinglePress(press)
  return (
    <ListItem
      {...unannounced}
      verticalAlign="top"
      title={
        <Typography lineHeight="small">
          {'Link to portfolio outline '}
          <Text style={{ color: isEnabled ? secondary : contentOnBackgroundMinor }}>
            {isEnabled ? 'ON' : 'OFF'}
          </Text>
        </Typography>
      }
      subtitle="Sharing this link lets others see the outline view of your portfolio. No personal data or £ values are disclosed."
      rightPart={
        <Toggle
          accessibilityLabel="Link to portfolio outline"
          toggled={isEnabled}
          loading={isBusy}
          onToggle={handlePress}
        />
      }
      onPress={handlePress}
    />
  )
}

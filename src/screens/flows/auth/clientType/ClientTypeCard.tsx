/*
 * Draws one choice of client type as a card: an icon, a title, a description and a button. The
 * card and its button are given the same onPress, so the caller gets the same call whichever of
 * them is pressed.
 */
import { StyleSheet } from 'react-native'
import type { IconName, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Button, Card, Icon } from '@/ui'

interface ClientTypeCardProps {
  title: string
  description: string
  buttonTitle?: string
  /**
   * The 80 is the size at which the icon is drawn below; change the two together.
   */
  icon: IconName<80>
  /**
   * Reaches both the card and the button, so it must suit a press on either.
   */
  onPress: () => unknown
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { padding: margin, gap: grid * 2 },
    icon: { alignSelf: 'center' },
    description: { marginBottom: grid * 2, color: colors.contentOnBackgroundAdditional },
  })

export const ClientTypeCard = ({
  title,
  description,
  buttonTitle = 'Get started',
  icon,
  onPress,
}: ClientTypeCardProps) => {
  const { primary } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Card holdsButtons onPress={onPress} contentStyle={styles.content}>
      <Icon size={80} source={icon} tintColor={primary} style={styles.icon} />
      <Typography role="heading" size={20} lineHeight="small" align="center">
        {title}
      </Typography>
      <Typography align="center" style={styles.description}>
        {description}
      </Typography>
      <Button title={buttonTitle} size="small" block onPress={onPress} />
    </Card>
  )
}

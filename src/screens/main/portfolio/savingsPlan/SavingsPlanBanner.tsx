import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Known } from '@/components'
import type { Theme } from '@/theme'
import { iconStyles, Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card, Picture, Touchable } from '@/ui'
import { useSavingsPlanBanner } from './useSavingsPlanBanner'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: margin },
    text: { flex: 1, color: colors.contentOnColorWhite },
    picture: { width: grid * 24, height: grid * 24 },
    close: { position: 'absolute', top: 0, right: 0, padding: grid * 3.5 },
    cross: { width: 16, height: 16 },
  })

const Reminder = ({ portfolioId }: { portfolioId: number }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primary, accentSurfaceDefault, contentOnColorWhite } = useTheme().theme.colors
  const prompt = useSavingsPlanBanner({ portfolioId })
  if (!prompt) return null
  const { kind, text, onPress, onClose } = prompt
  return (
    <View>
      <Card
        borderWidth={0}
        backgroundColor={kind === 'lumpSum' ? accentSurfaceDefault : primary}
        contentStyle={styles.row}
        onPress={onPress}
      >
        <Typography
          size={onClose ? 14 : 24}
          weight="semibold"
          lineHeight={onClose ? undefined : 'small'}
          style={styles.text}
        >
          {text}
        </Typography>
        <Picture source={`components.savingsPlanBanner.${kind}`} style={styles.picture} />
      </Card>
      {onClose && (
        <Touchable
          accessibilityLabel="Hide this reminder"
          onPress={onClose}
          waitingSign={<ActivityIndicator color={contentOnColorWhite} style={iconStyles.size16} />}
          style={styles.close}
        >
          <Picture source="components.savingsPlanBanner.cross" style={styles.cross} />
        </Touchable>
      )}
    </View>
  )
}

/** Reminds the client of the payment that they have planned. */
export const SavingsPlanBanner = (props: { portfolioId: number }) => (
  <Known needs={['savingsPlans', 'quickStarts']} isMinor>
    <Reminder {...props} />
  </Known>
)

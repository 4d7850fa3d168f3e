import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { Icon } from '../../ui/Icon'
import { TextLink } from '../../ui/TextLink'
import { useReferralBanner } from './useReferralBanner'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  card: { padding: grid * 6, gap: grid * 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: margin },
  text: { flex: 1 },
})

/** Invites the client to share their link with friends, while that earns a bonus. */
export const ReferralBanner = () => {
  const { isPromoBannerDisplayed, description, handlePressCopy, handlePressLink } = useReferralBanner()
  const { contentOnColorWhite } = useTheme().theme.colors
  if (!isPromoBannerDisplayed) return null
  return (
    <Card contentStyle={styles.card}>
      <View style={styles.row}>
        <Icon size={32} source="gift" />
        <Typography size={14} lineHeight="small" style={styles.text}>
          {description}
          <TextLink lineHeight="small" onPress={handlePressLink}>
            See how it works
          </TextLink>
        </Typography>
      </View>
      <View>
        <Button
          title="Copy link"
          type="secondary"
          block
          icon="copy"
          iconColor={contentOnColorWhite}
          onPress={handlePressCopy}
        />
      </View>
    </Card>
  )
}

import { Pressable, StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'
import { FooterFade } from '../portfolio/FooterFade'
import { ReferralBadge } from './ReferralBadge'

interface ShareFooterProps {
  isEnabled: boolean
  onShare: () => unknown
  onDisabledPress: () => void
}

const styles = StyleSheet.create({ footer: { paddingTop: Metrics.margin } })

export const ShareFooter = ({ isEnabled, onShare, onDisabledPress }: ShareFooterProps) => (
  <Footer type="transparent" style={styles.footer}>
    <FooterFade />
    <View>
      <Button title="Share" icon="share" block disabled={!isEnabled} onPress={onShare} />
      {/* A disabled button swallows presses, so this area lies over it. */}
      {!isEnabled && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onDisabledPress}
          style={StyleSheet.absoluteFill}
          testID="share-area"
        />
      )}
    </View>
    <ReferralBadge />
  </Footer>
)

/*
 * Holds the share button and, while sharing is off, an area over it that passes presses to
 * onDisabledPress, so that the parent can react to them. The badge is rendered last and therefore
 * lies on top.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Button, Footer } from '@/ui'
import { ReferralBadge } from './ReferralBadge'

interface ShareFooterProps {
  isEnabled: boolean
  onShare: () => unknown
  onDisabledPress: () => void
}

export const ShareFooter = ({ isEnabled, onShare, onDisabledPress }: ShareFooterProps) => (
  <Footer type="transparent" hasFade>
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

/*
 * Invites the client to open the box, which bobs by the offset that the screen hands in. The
 * picture and the button both call onClaim, so two presses can arrive almost together;
 * useClaimBonus ignores the second while the first claim is under way.
 */
import type { Animated } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Picture, Touchable } from '@/ui'
import { Shifted } from './Shifted'

interface ClosedBoxProps {
  /**
   * The animation hook owns and moves this value; here it is just bound to the picture, so the
   * bobbing needs no render.
   */
  bob: Animated.Value
  onClaim: () => unknown
}

const { margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', padding: margin, gap: margin },
  box: { height: 226 },
})

export const ClosedBox = ({ bob, onClaim }: ClosedBoxProps) => (
  <>
    <Content scrollable style={styles.page}>
      <Heading size={36} align="center">
        {'Claim your\nWelcome Bonus'}
      </Heading>
      <Touchable accessibilityLabel="Your Welcome Bonus" onPress={onClaim}>
        <Shifted by={bob}>
          <Picture source="screens.flows.claimBonus.new" contentFit="contain" style={styles.box} />
        </Shifted>
      </Touchable>
      <Typography size={20} align="center">
        {'Open the box to reveal your\nWelcome Bonus!'}
      </Typography>
    </Content>
    <Footer type="paper">
      <Button title="Open the box!" type="secondary" block onPress={onClaim} />
    </Footer>
  </>
)

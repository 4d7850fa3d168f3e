/*
 * Reveals the amount after a claim. Nothing is timed here: the parts are laid out at their final
 * places, and the animation's offsets hold them away until the sequence in useClaimBonusAnimation
 * brings them in. The amount sits inside the shifted title, so its own bobbing is added to the
 * title's offset, and its opacity keeps it hidden until the title has come down.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Picture } from '@/ui'
import { Shifted } from './Shifted'
import type { ClaimBonusAnimation } from './useClaimBonusAnimation'

interface OpenedBoxProps {
  amount: string
  animation: ClaimBonusAnimation
  onContinue: () => void
}

const { margin } = Metrics

/**
 * Shared by the heading and the announcement, so that what is read aloud matches what is drawn.
 */
const title = 'Congratulations!\nYour bonus is:'

/**
 * The button rises from 1000 points below and crosses the box on its way. Its zIndex draws it in
 * front, where the box, as a later sibling, would otherwise cover it.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    message: { flex: 1, padding: margin },
    middle: { flex: 1, justifyContent: 'center', marginTop: -margin },
    amount: { lineHeight: 129, color: colors.contentOnBackgroundPrimary },
    // The box is drawn without its bottom: it stands on the screen's edge.
    footer: { gap: 0, paddingBottom: 0 },
    button: { zIndex: 1, flexDirection: 'row' },
    lid: { height: 130 },
    box: { height: 65, marginHorizontal: margin },
  })

export const OpenedBox = ({ amount, animation, onContinue }: OpenedBoxProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Speaks the whole message at once, though the amount fades in seconds later on the screen.
  useAnnouncement(`${title} ${amount}`)
  return (
    <>
      <Content role="status">
        <Shifted by={animation.animatedTitle} style={styles.message}>
          <Heading size={36} align="center">
            {title}
          </Heading>
          <View style={styles.middle}>
            <Shifted by={animation.animatedNewBonus}>
              <Animated.View style={{ opacity: animation.animatedValueOpacity }}>
                <Typography
                  size={108}
                  weight="semibold"
                  align="center"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  maxFontSizeMultiplier={1}
                  style={styles.amount}
                >
                  {amount}
                </Typography>
              </Animated.View>
            </Shifted>
          </View>
        </Shifted>
      </Content>
      <Footer type="paper" safeBottom={false} style={styles.footer}>
        <Shifted by={animation.animatedButton} style={styles.button}>
          <Button title="Continue" type="secondary" block onPress={onContinue} />
        </Shifted>
        <Shifted by={animation.animatedBoxUp}>
          <Picture source="screens.flows.claimBonus.boxUp" contentFit="contain" style={styles.lid} />
        </Shifted>
        <Shifted by={animation.animatedClaimedBonus}>
          <Picture source="screens.flows.claimBonus.claimed" contentFit="contain" style={styles.box} />
        </Shifted>
      </Footer>
    </>
  )
}

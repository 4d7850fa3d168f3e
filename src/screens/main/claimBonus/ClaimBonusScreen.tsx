/*
 * Draws the claim of a bonus as three views that replace one another: closed box, picture of the
 * claiming, opened box. The flags come from a single state in useClaimBonus, so one view is
 * mounted at a time. A claim that stays unsettled leads back to the closed box, and with it to the
 * back button.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics } from '@/theme'
import { Content, Layout, Picture } from '@/ui'
import { ClosedBox } from './ClosedBox'
import { OpenedBox } from './OpenedBox'
import { Shifted } from './Shifted'
import { useClaimBonus } from './useClaimBonus'
import { useClaimBonusAnimation } from './useClaimBonusAnimation'

const styles = StyleSheet.create({
  // Parts of the animation begin outside the screen, which would make a browser scroll.
  screen: { overflow: 'hidden' },
  claiming: { justifyContent: 'flex-end' },
  box: { height: 105, marginHorizontal: Metrics.margin * 2 },
})

/** A present that the client opens to have a bonus paid in. */
export const ClaimBonusScreen = () => {
  const { isNew, isClaiming, isClaimed, amount, handleClaim, handleContinue } = useClaimBonus()
  // Held above the three views, so that the closed box and the claiming picture share one bobbing
  // value and the change between them makes no jump.
  const animation = useClaimBonusAnimation({ isClaimed })
  return (
    <Layout style={styles.screen}>
      <Header hasBackButton={isNew} />
      {isNew && <ClosedBox bob={animation.animatedNewBonus} onClaim={handleClaim} />}
      {isClaiming && (
        <Content aria-busy style={styles.claiming}>
          <Shifted by={animation.animatedNewBonus}>
            <Picture source="screens.flows.claimBonus.claiming" contentFit="contain" style={styles.box} />
          </Shifted>
        </Content>
      )}
      {isClaimed && <OpenedBox amount={amount} animation={animation} onContinue={handleContinue} />}
    </Layout>
  )
}

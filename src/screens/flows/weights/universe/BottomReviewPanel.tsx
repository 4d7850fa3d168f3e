/*
 * Sums up the draft beside a "Review" button. Both the count and the title come from the store, so
 * the panel follows each pick without being told by the list above it.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector, useBusyPress } from '@/hooks'
import { getDraftPortfolio, getPortfolioTitle } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Footer } from '@/ui'

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', gap: Metrics.margin },
  half: { flex: 1 },
})

/** How many ETFs the client has picked, and the way on to their weights. */
export const BottomReviewPanel = ({
  portfolioId,
  onPress,
}: {
  portfolioId: number
  onPress: () => unknown
}) => {
  // Wraps the handler so that the button shows as loading and takes no second press while the
  // first is busy.
  const review = useBusyPress(onPress)
  // Selects the number, not the list. At 0 a hint replaces the title and the button is disabled; 1
  // gets the singular.
  const count = useAppSelector((state) => getDraftPortfolio(state).length)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  return (
    <Footer type="card" style={styles.panel}>
      <View style={styles.half}>
        {count === 0 ? (
          <Typography size={14}>{'Add securities\nto continue'}</Typography>
        ) : (
          <>
            <Typography size={14} weight="semibold" numberOfLines={1}>
              {title}
            </Typography>
            <Typography size={14}>{count === 1 ? '1 security' : `${count} securities`}</Typography>
          </>
        )}
      </View>
      <View style={styles.half}>
        <Button
          title="Review"
          size="small"
          block
          loading={review.isBusy}
          disabled={count === 0 || review.isBusy}
          onPress={review.press}
        />
      </View>
    </Footer>
  )
}

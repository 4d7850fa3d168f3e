/*
 * Supplies the two halves of the page that asks for a review: the message for its body and the
 * button for its footer. They are separate components because the page takes them in different
 * places, and they share no state.
 */
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { getClient, isClientIndividual, NavigationActions } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Heading, Icon } from '@/ui'

const styles = StyleSheet.create({ request: { alignItems: 'center', gap: Metrics.grid * 6 } })

/** Stands in place of a managed portfolio's page until the client has confirmed their details and answers. */
export const PortfolioReviewTime = () => {
  // Decides one word of the heading: 'personal' for an individual, 'business' for any other
  // client.
  const isIndividual = useAppSelector((state) => isClientIndividual(getClient(state)))
  return (
    <View style={styles.request}>
      <Icon size={48} source="warning" />
      <Heading align="center">
        {`Review your ${isIndividual ? 'personal' : 'business'} information and investment requirements\nto continue`}
      </Heading>
      <Typography align="center">
        We need to confirm that the information we hold is up-to-date and that your portfolio is still
        suitable for your needs.
      </Typography>
    </View>
  )
}

export const ReviewButton = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  // The id travels with the flow as a parameter, so that the review is tied to this portfolio.
  const startReview = () =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-yearly-review', parameters: { portfolioId } }))
  return <Button title="Review now" block onPress={startReview} />
}

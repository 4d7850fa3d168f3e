/*
 * Asks whether the client enjoys the app and leads to one of two feedback pages. `useReviewSheet`
 * holds the current step and the handlers; the step picks the picture and texts from `steps` and
 * one of two footers. On the first step Yes leads to `trustPilot` and the other button to
 * `zendesk`, and from either page the client can open it, put it off or go back.
 */
import { StyleSheet, View } from 'react-native'
import { BottomSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading, Picture } from '@/ui'
import type { ReviewSheetRef } from './useReviewSheet'
import { useReviewSheet } from './useReviewSheet'

/**
 * `footerHeight` stands for one button's row in the padding below, which is why it is doubled
 * there for two.
 */
const { grid, margin, footerHeight, isSmallDevice } = Metrics

/** Smaller on a small phone, to leave room for the texts. */
const pictureSize = grid * (isSmallDevice ? 22 : 33)

const styles = StyleSheet.create({
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: margin,
    paddingHorizontal: margin,
    // Room for the two buttons, which lie over the body.
    paddingBottom: (footerHeight + margin) * 2,
  },
  picture: { width: pictureSize, height: pictureSize },
})

/**
 * The keys are the values of `step` in `useReviewSheet`, so a new step needs an entry here. `as
 * const` keeps the picture names as literal types and not plain strings.
 */
const steps = {
  first: { picture: 'components.review.thumbsUp', title: 'Enjoying\nBrimvale?', description: '' },
  trustPilot: {
    picture: 'components.review.trustPilot',
    title: 'Share your\nfeedback ',
    description: 'Help improve the product',
  },
  zendesk: {
    picture: 'components.review.zendesk',
    title: 'Share your\nfeedback ',
    description: 'Help Brimvale keep growing',
  },
} as const

/** Asks a content client for a public review, and any other for what could be better. */
export const ReviewSheet = ({ ref }: { ref?: ReviewSheetRef }) => {
  const { sheetRef, step, handleChoose, handleBack, handleOpenPage, handleLater, handleDismiss } =
    useReviewSheet(ref)
  const { picture, title, description } = steps[step]
  // The two footers have different keys, so React replaces the whole footer when the step changes
  // and does not reuse the pressed buttons of the question for the feedback page. In the second
  // branch `step` can no longer be `first`, so it can be handed to `handleOpenPage` as it is.
  const footer =
    step === 'first' ? (
      <Footer key="question">
        <Button title="Yes" block onPress={() => handleChoose('trustPilot')} />
        <Button
          title="Something needs improvement"
          type="text"
          block
          onPress={() => handleChoose('zendesk')}
        />
      </Footer>
    ) : (
      <Footer key="feedback">
        <Button
          title={step === 'trustPilot' ? 'Write a review' : 'Share feedback'}
          block
          onPress={() => handleOpenPage(step)}
        />
        <Button title="Maybe later" type="text" block onPress={handleLater} />
      </Footer>
    )
  // The back button exists only after the first step, where there is a question to return to. The
  // footer is passed as a prop and lies over the body, whose bottom padding keeps the texts clear
  // of it.
  return (
    <BottomSheet
      ref={sheetRef}
      isUnasked
      headerProps={{ hasBackButton: step !== 'first', onLeftPartClick: handleBack }}
      footer={footer}
      onDismiss={handleDismiss}
    >
      <View style={styles.body}>
        <Picture source={picture} contentFit="contain" style={styles.picture} />
        <Heading size={36} align="center">
          {title}
        </Heading>
        <Typography align="center">{description}</Typography>
      </View>
    </BottomSheet>
  )
}

/*
 * Checks the single sentence that the step line gives a screen reader, including the shift from
 * steps counted from 0 to a text that counts from 1.
 */
import { render, screen } from '@testing-library/react-native'
import { TimeLine } from './TimeLine'

test.each([
  [{ activeStep: 1 }, 'Step 2 of 4: Top Up'],
  [{ activeStep: 0, isError: true }, 'Step 1 of 4 has failed: Top Up'],
  [{ activeStep: 3 }, 'Step 4 of 4: Top Up'],
  [{ activeStep: 3, isCompleted: true, isVisibleCompletedTitle: true }, 'All steps are done'],
])('a step line with %j is read out as one sentence: %s', (props, sentence) => {
  render(<TimeLine numberOfSteps={4} stepTitle="Top Up" {...props} />)
  expect(screen.getByRole('image').props.accessibilityLabel).toBe(sentence)
})

/*
 * Draws the savings plan picture across the width of the window, 132 high and scaled to fit
 * without cropping.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Picture } from '../../ui/Picture'

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: Metrics.window.width, height: 132 },
})

export const SavingsPlanImage = () => (
  <Picture source="screens.flows.savingsPlan.icon" contentFit="contain" style={styles.picture} />
)

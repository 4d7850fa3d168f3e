/*
 * Turns a field's kind and the device's `fontScale` into heights and label places, so that the box
 * grows by what its letters need.
 */
import { useWindowDimensions } from 'react-native'
import { InputMetrics } from './useInputStyles'

type Field = { isBig: boolean; hasLabel: boolean; multiline: boolean }

/** Heights and places in a field; they grow with the letters, whose size the client sets on the device. */
export const useFieldLayout = ({ isBig, hasLabel, multiline }: Field) => {
  const { fontScale } = useWindowDimensions()
  const { border, inputHeight, multilineHeight, normalBlockHeight, bigBlockHeight } = InputMetrics
  const { outsideLabelTop, outsideLabelLineHeight } = InputMetrics

  const scale = Math.max(1, fontScale)
  // Only a label line and a text line grow, not the gaps: at a scale of 1.5 that is (16 + 22) *
  // 0.5 = 19, so a box of 60 becomes 79.
  const grown = (outsideLabelLineHeight + normalBlockHeight) * (scale - 1)
  const height = (multiline ? multilineHeight * scale : inputHeight + grown) - 2 * border
  const lineHeight = (isBig ? bigBlockHeight : normalBlockHeight) * scale
  // Measured inside the borders: (60 - 4 - 22) / 2 = 17 at the usual size, 21 at a scale of 1.5.
  const centredTop = (inputHeight + grown - 2 * border - normalBlockHeight * scale) / 2
  const underLabel = outsideLabelTop + outsideLabelLineHeight * scale
  const top = isBig ? 0 : hasLabel ? underLabel : centredTop
  return {
    box: { minHeight: height + 2 * border },
    line: { marginTop: top, height: multiline ? height - underLabel - 8 : lineHeight },
    label: { inside: centredTop, outside: outsideLabelTop },
    iconTop: (inputHeight + grown - 2 * border - 24) / 2,
  }
}

/*
 * Offers a square style for each listed icon size, so that size24 makes a view 24 wide and 24
 * high.
 */
import { StyleSheet } from 'react-native'

export const iconStyles = StyleSheet.create({
  size12: { width: 12, height: 12 },
  size16: { width: 16, height: 16 },
  size24: { width: 24, height: 24 },
  size32: { width: 32, height: 32 },
  size48: { width: 48, height: 48 },
  size64: { width: 64, height: 64 },
  size80: { width: 80, height: 80 },
  size104: { width: 104, height: 104 },
})

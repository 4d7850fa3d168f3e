export type LineHeight = 'small' | 'medium'

const lineHeights: Record<LineHeight, Record<number, number>> = {
  small: { 9: 12, 10: 12, 12: 14, 14: 16, 16: 20, 18: 22, 20: 24, 24: 28, 32: 38, 36: 42, 48: 58, 54: 64 },
  medium: { 9: 16, 10: 16, 12: 18, 14: 22, 16: 24, 18: 28, 20: 30, 24: 36, 32: 48, 36: 54, 48: 72, 54: 80 },
}

export const getLineHeight = (size: number, lineHeight?: LineHeight) =>
  (lineHeight && lineHeights[lineHeight]?.[size]) ?? size * 1.5

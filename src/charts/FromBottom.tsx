import type { ReactNode } from 'react'
import { G } from 'react-native-svg'

/** Draws in a frame whose y counts upwards from the canvas's bottom edge. */
export const FromBottom = ({ height, children }: { height: number; children: ReactNode }) => (
  <G transform={`matrix(1 0 0 -1 0 ${height})`}>{children}</G>
)

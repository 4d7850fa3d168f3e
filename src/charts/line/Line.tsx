/*
 * Draws one series from positions that count from the bottom: a dot for a single one, otherwise a
 * stroke, with a fading fill beneath it on request. The fill and the stroke get the same
 * `smoothness`, so their edges coincide.
 */
import { useId } from 'react'
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import type { Point } from '../Point'
import { getClosedPath, getPath } from '../paths'

interface LineProps {
  positions: Point[]
  containerHeight: number
  color?: string
  strokeWidth?: number
  smoothness?: boolean
  hasGradient?: boolean
  dashed?: boolean
}

export const STROKE_WIDTH = 2

/** One series; a single value is a dot. */
export const Line = ({
  positions,
  containerHeight,
  color,
  strokeWidth = STROKE_WIDTH,
  smoothness = false,
  hasGradient = false,
  dashed = false,
}: LineProps) => {
  // The fill refers to its gradient by id, so lines drawn together need different ones to keep
  // their own colours.
  const gradient = useId()
  const [first, second] = positions
  if (first && !second) {
    // With the usual stroke the radius is 4, and on a height of 190 the centre is held between 4
    // and 186.
    const radius = strokeWidth * 2
    // The canvas cuts what reaches beyond its edges.
    const y = Math.min(Math.max(first.y, radius), containerHeight - radius)
    return <Circle cx={first.x} cy={y} r={radius} fill={color} />
  }
  // The gradient starts at y 1, the highest point of the fill since y grows upwards here, and
  // fades to nothing at its bottom.
  return (
    <>
      {hasGradient && (
        <>
          <Defs>
            <LinearGradient id={gradient} x1="0" y1="1" x2="0" y2="0">
              <Stop offset="0" stopColor={color} stopOpacity={0.25} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={getClosedPath(positions, { smoothness })} fill={`url(#${gradient})`} />
        </>
      )}
      <Path
        d={getPath(positions, { smoothness })}
        fill="none"
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinejoin="round"
        strokeDasharray={dashed ? '5,5' : undefined}
      />
    </>
  )
}

import type { Size } from '../Chart'
import type { Bar } from './types'

const widest = 80

/** Where the bars stand, each in a slot as wide as its neighbours', and the segments they are made of. */
export const getBars = (data: Bar[], max: number, { width, height }: Size) => {
  const slot = Math.min(width / Math.max(data.length, 1), widest)
  const offset = Math.max((width - data.length * slot) / 2, 0)
  const bars = data.map(({ values }, index) => {
    let top = 0
    return values.map((value) => {
      const y = top
      const segmentHeight = max ? (value / max) * height : 0
      top += segmentHeight
      return {
        position: { x: index * slot + offset, y },
        size: { width: Math.max(slot - 1, 0), height: segmentHeight },
      }
    })
  })
  return { bars, slot, offset }
}

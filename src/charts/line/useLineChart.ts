import { useState } from 'react'
import type { Size } from '../Chart'
import { noSize } from '../Chart'
import type { Point } from '../Point'
import { useSelection } from '../useSelection'
import { getLineGeometry } from './getLineGeometry'
import type { LineChartProps } from './types'

/** How near a tap must be to an event: a thumb needs 44 points. */
const reach = 22

export const useLineChart = <Item>({
  data = [],
  events,
  min,
  max,
  onShowTooltip,
}: Pick<LineChartProps<Item>, 'data' | 'events' | 'min' | 'max' | 'onShowTooltip'>) => {
  const [size, setSize] = useState<Size>(noSize)
  const { width, height } = size
  const geometry = getLineGeometry({ data, events, min, max, width, height })
  const { step, start, eventDots } = geometry
  const last = (data[0]?.length ?? 0) - 1

  // React draws again when a selection begins or ends and where it meets events, not for each point passed.
  const [isSelecting, setSelecting] = useState(false)
  const [eventIndex, setEventIndex] = useState(-1)
  const eventDot = eventDots.find(({ index }) => index === eventIndex)
  const { selected, select } = useSelection((index) => {
    setSelecting(index !== -1)
    setEventIndex(eventDots.some((dot) => dot.index === index) ? index : -1)
    onShowTooltip?.(index)
  })

  const handlePanChange = ({ x }: Point, active: boolean) => {
    'worklet'
    const nearest = Math.floor((x - start + step / 2) / step)
    select(active ? Math.min(Math.max(nearest, 0), last) : -1)
  }

  /** Selects the event under the finger for as long as nothing else is pressed. */
  const handleTap = ({ x, y }: Point) => {
    const getDistance = (dot: Point) => Math.hypot(dot.x - x, height - dot.y - y)
    const [nearest] = eventDots
      .filter((dot) => getDistance(dot) <= reach)
      .sort((one, other) => getDistance(one) - getDistance(other))
    select(nearest?.index ?? -1)
  }

  return {
    ...geometry,
    size,
    setSize,
    selected,
    isSelecting,
    eventDot,
    handlePanChange,
    handleTap,
    handleResetSelection: () => select(-1),
  }
}

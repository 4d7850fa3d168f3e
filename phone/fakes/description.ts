import type { Drawn } from '../harness/drawing'
import { noteFault } from '../harness/faults'
import { phone } from './phone'

type Props = Drawn['props']

export interface Described {
  props: Props
  description?: string
}

const getLabel = (props?: Props) => props?.['aria-label'] ?? props?.accessibilityLabel

const getState = (props: Props, name: 'busy' | 'expanded') =>
  props[`aria-${name}`] ?? props.accessibilityState?.[name]

/**
 * Android keeps one description for each view, which a screen reader reads in place of the texts inside. "busy" goes
 * into it, and only a label, or a state that names "busy" or "expanded" again, writes it anew; nothing empties it
 * (React Native's BaseViewManager.java, `setViewState` and `updateViewContentDescription`).
 */
export const describeView = (view: Described, before?: Props) => {
  if (phone.system !== 'android') return
  const { props } = view
  const label = getLabel(props)
  const parts = [label, getState(props, 'busy') ? 'busy' : undefined].filter((part) => part !== undefined)
  const isWritten =
    label !== getLabel(before) ||
    getState(props, 'busy') !== undefined ||
    getState(props, 'expanded') !== undefined
  if (isWritten && parts.length) view.description = parts.join(', ')
  const meant = parts.length ? parts.join(', ') : undefined
  if (view.description !== meant)
    noteFault(`A screen reader still calls ${props.testID ?? meant ?? 'a view'} "${view.description}"`)
}

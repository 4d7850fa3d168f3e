import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useKnown } from '@/hooks'
import type { NeedOf } from '@/store'
import { LoadFailure } from './LoadFailure'

interface KnownProps<Params> {
  needs: readonly NeedOf<Params>[]
  /** Whose, for needs that belong to a portfolio. */
  of?: Params
  children: ReactNode
  /** Nobody misses it: until then nothing stands here. */
  isMinor?: boolean
  /** Of what stands here until then. */
  style?: StyleProp<ViewStyle>
}

/**
 * For a part of a screen that needs more than the screen does: until all of it is known a sign of loading stands here,
 * or another try. A whole screen names its needs beside its route.
 */
export const Known = <Params,>({ needs, of, children, isMinor, style }: KnownProps<Params>) => {
  const { status, retry } = useKnown(needs, of)
  if (status === 'known') return children
  return isMinor ? null : <LoadFailure isLoading={status === 'loading'} onRetry={retry} style={style} />
}

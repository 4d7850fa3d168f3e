import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useKnown } from '@/hooks'
import type { NeedOf } from '@/store'
import { LoadFailure } from './LoadFailure'

interface KnownProps<Params> {
  needs: readonly NeedOf<Params>[]
  /** Says which portfolio is meant, for needs that belong to one. */
  of?: Params
  children: ReactNode
  /** For a part that nobody misses: nothing stands here until its needs are known. */
  isMinor?: boolean
  /** Of the sign of loading, or the offer of another try. */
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

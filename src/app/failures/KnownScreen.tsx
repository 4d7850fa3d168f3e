/*
 * Holds a screen back until `useKnown` says that its needs are known. Under any other status
 * `Waiting` stands in its place, with a retry, the text of the failure and a way out. The children
 * aren't mounted before that, so they can count on their data.
 */
import type { ReactNode } from 'react'
import { Header, LoadFailure } from '@/components'
import { useAppSelector, useKnown } from '@/hooks'
import type { NeedName } from '@/store'
import { getFailureText } from '@/store'
import { Layout } from '@/ui'
import { useWayOut } from './useWayOut'

interface KnownScreenProps {
  needs: readonly NeedName[]
  params: object | undefined
  /** Whether the navigator draws a header above the screen. */
  hasHeader: boolean
  isOneWay: boolean
  children: ReactNode
}

type WaitingProps = Pick<KnownScreenProps, 'hasHeader' | 'isOneWay'> & {
  isLoading: boolean
  onRetry: () => void
  text?: string
}

const Waiting = ({ hasHeader, isOneWay, ...failure }: WaitingProps) => {
  const leave = useWayOut(isOneWay)
  // A one-way screen gets a Close that leaves the journey. Others get a back button, but only
  // where `useWayOut` finds somewhere to go.
  const wayOut = isOneWay
    ? { rightPartText: 'Close', onRightPartClick: leave }
    : { hasBackButton: Boolean(leave), onLeftPartClick: leave }
  return (
    <Layout>
      {!hasHeader && <Header {...wayOut} />}
      <LoadFailure {...failure} />
    </Layout>
  )
}

/** Draws a screen once all that its route needs is known. */
export const KnownScreen = ({ needs, params, children, ...place }: KnownScreenProps) => {
  const { status, retry } = useKnown(needs as never[], params)
  const text = useAppSelector((state) => getFailureText(state, needs, params))
  if (status === 'known') return children
  return <Waiting {...place} isLoading={status === 'loading'} onRetry={retry} text={text} />
}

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
  children: ReactNode
}

const Waiting = ({
  hasHeader,
  ...failure
}: {
  hasHeader: boolean
  isLoading: boolean
  onRetry: () => void
  text?: string
}) => {
  const leave = useWayOut()
  return (
    <Layout>
      {!hasHeader && <Header hasBackButton={Boolean(leave)} onLeftPartClick={leave} />}
      <LoadFailure {...failure} />
    </Layout>
  )
}

/** Draws a screen once all that its route needs is known. */
export const KnownScreen = ({ needs, params, hasHeader, children }: KnownScreenProps) => {
  const { status, retry } = useKnown(needs as never[], params)
  const text = useAppSelector((state) => getFailureText(state, needs, params))
  if (status === 'known') return children
  return <Waiting hasHeader={hasHeader} isLoading={status === 'loading'} onRetry={retry} text={text} />
}

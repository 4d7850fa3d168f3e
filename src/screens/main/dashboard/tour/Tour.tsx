import type { ReactNode } from 'react'
import { createContext, useContext } from 'react'
import { Hint } from '@/components'
import { useDashboardHints } from './useDashboardHints'

const TourContext = createContext<ReturnType<typeof useDashboardHints> | undefined>(undefined)

/** Stands around the dashboard, and leads a client once through its rows. */
export const Tour = ({ children }: { children: ReactNode }) => (
  <TourContext value={useDashboardHints()}>{children}</TourContext>
)

/** A row that a tip can point at. While one shows, it covers the whole app: no row takes a press. */
export const TourStop = ({ id, children }: { id?: string; children: ReactNode }) => {
  const tour = useContext(TourContext)
  return (
    <Hint id={id} text={id && tour?.getHintContent(id)} onPress={tour?.nextHint}>
      {children}
    </Hint>
  )
}

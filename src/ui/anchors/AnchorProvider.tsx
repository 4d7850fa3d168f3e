import type { ReactNode } from 'react'
import { createContext, useState } from 'react'
import { createAnchors } from './createAnchors'

export const AnchorContext = createContext(createAnchors())

/** Stands around all pages whose anchors can be scrolled to. */
export const AnchorProvider = ({ children }: { children: ReactNode }) => {
  const [anchors] = useState(createAnchors)
  return <AnchorContext value={anchors}>{children}</AnchorContext>
}

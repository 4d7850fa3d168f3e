/*
 * Keeps the open layers as an ordered list in an observable value, and gives each opener a handle
 * bound to its layer's id.
 */
import type { ReactNode } from 'react'
import { createValue } from '@/device'

interface Layer {
  id: number
  content: ReactNode
}

/** What the open modals draw, the last opened on top. */
export const createLayers = () => {
  const layers = createValue<readonly Layer[]>([])
  let lastId = 0
  return {
    getAll: layers.get,
    subscribe: layers.subscribe,
    open: (content: ReactNode) => {
      // Ids only grow, so a handle used after `close` finds no layer to change.
      lastId += 1
      const id = lastId
      layers.set([...layers.get(), { id, content }])
      return {
        update: (content: ReactNode) =>
          layers.set(layers.get().map((layer) => (layer.id === id ? { id, content } : layer))),
        close: () => layers.set(layers.get().filter((layer) => layer.id !== id)),
      }
    },
  }
}

export type Layers = ReturnType<typeof createLayers>

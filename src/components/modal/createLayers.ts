import type { ReactNode } from 'react'

export interface Layer {
  id: number
  content: ReactNode
}

/** What the open modals draw, the last opened on top. */
export const createLayers = () => {
  let layers: readonly Layer[] = []
  let lastId = 0
  const listeners = new Set<() => void>()
  const change = (next: readonly Layer[]) => {
    layers = next
    for (const listener of listeners) listener()
  }
  return {
    getAll: () => layers,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    open: (content: ReactNode) => {
      lastId += 1
      const id = lastId
      change([...layers, { id, content }])
      return {
        update: (content: ReactNode) =>
          change(layers.map((layer) => (layer.id === id ? { id, content } : layer))),
        close: () => change(layers.filter((layer) => layer.id !== id)),
      }
    },
  }
}

export type Layers = ReturnType<typeof createLayers>

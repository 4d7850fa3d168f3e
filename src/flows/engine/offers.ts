/** What a journey may propose for the portfolio that it has made. */
export interface Offer {
  kind: 'addFunds' | 'savingsPlan'
  portfolioId: number
}

const listeners = new Set<(offer: Offer) => void>()

/**
 * Listens for offers. A journey's table can't call the hooks that decide where an offer leads, so those listen here.
 * Returns how to stop that.
 */
export const onOffer = (listener: (offer: Offer) => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

export const makeOffer = (offer: Offer) => {
  for (const listener of [...listeners]) listener(offer)
}

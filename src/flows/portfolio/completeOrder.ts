import { completeWith } from '../engine/steps'

/** After an order the client lands on the portfolio, which may then ask for a review of the app. */
export const completeOrder = completeWith({ needToRequestReview: true })

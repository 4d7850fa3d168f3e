/** Stands under a projection. */
export const projectionNote =
  'The projections shown above are for illustrative purposes only and are not a reliable indicator of future performance. They are generated based on the inputs you have selected, including your risk profile, initial investment amount and any top-ups. All returns are displayed gross of fees, which will reduce the net return you ultimately receive.'

export const riskNote =
  'The value of investments may fall as well as rise, and you may receive back less than you originally invested. Please ensure you read the relevant product documentation for a full description of the risks, charges and terms that apply.'

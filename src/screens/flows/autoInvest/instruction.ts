/** What the client agrees to by activating. */
export const instruction =
  'By activating AutoInvest you instruct us to invest the cash in your portfolio (£1 minimum, subject to any cash buffer) according to your chosen ETF weights in the next available trading window.'

export const termsLink = 'More information on how AutoInvest works.'

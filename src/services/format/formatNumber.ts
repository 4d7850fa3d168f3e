/** Typed digits as the shortest text of their number; exact, however long they are. */
export const formatNumber = (text: string | null | undefined) => {
  if (text === null || text === undefined) return ''
  const rest = text.replace(/[^\d.]/g, '')
  if (!rest) return '0'
  if (!/^(\d+\.?\d*|\.\d+)$/.test(rest)) return 'NaN'
  const [whole = '', fraction = ''] = rest.split('.')
  const decimals = fraction.replace(/0+$/, '')
  return (whole.replace(/^0+/, '') || '0') + (decimals && `.${decimals}`)
}

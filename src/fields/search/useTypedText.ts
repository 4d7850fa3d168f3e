import { useState } from 'react'

/**
 * What has been typed into a field of a sheet, until its owner sets another text. Each value comes back one drawing
 * late: with the one before it in the field, a browser would lose the next key.
 */
export const useTypedText = (value: string) => {
  const [typed, setTyped] = useState({ value, text: value, onTheirWay: [] as string[] })
  if (typed.value !== value) {
    const place = typed.onTheirWay.lastIndexOf(value)
    const isOwn = place >= 0
    setTyped({
      value,
      text: isOwn ? typed.text : value,
      onTheirWay: isOwn ? typed.onTheirWay.slice(place + 1) : [],
    })
  }
  const type = (text: string) =>
    setTyped((last) => ({ ...last, text, onTheirWay: [...last.onTheirWay, text] }))
  return [typed.text, type] as const
}

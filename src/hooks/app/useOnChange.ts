import { useEffect, useRef } from 'react'

/** Acts when the value is no longer the one of the first drawing, or of the last call. */
export const useOnChange = (value: string | number | boolean | undefined, act: () => void) => {
  const seen = useRef(value)
  useEffect(() => {
    if (value === seen.current) return
    seen.current = value
    act()
  })
}

import { useEffect, useRef } from 'react'

/** Acts whenever the value changes, but not for its first one. */
export const useOnChange = (value: string | number | boolean | undefined, act: () => void) => {
  const seen = useRef(value)
  useEffect(() => {
    if (value === seen.current) return
    seen.current = value
    act()
  })
}

import { useEffect, useState } from 'react'

/**
 * Seconds that are left. Measured by the clock, since timers stand still while the client reads the SMS in
 * another app.
 */
export const useCountdown = (seconds: number) => {
  const [left, setLeft] = useState(seconds)
  const [endsAt, setEndsAt] = useState(() => Date.now() + seconds * 1000)

  useEffect(() => {
    if (endsAt <= Date.now()) return
    const timer = setInterval(() => {
      const now = Math.max(0, Math.round((endsAt - Date.now()) / 1000))
      setLeft(now)
      if (!now) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [endsAt])

  const restart = (from: number) => {
    setLeft(from)
    setEndsAt(Date.now() + from * 1000)
  }

  return { left, restart }
}

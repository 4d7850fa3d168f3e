import { useEffect, useState } from 'react'

const begin = (seconds: number) => ({ seconds, endsAt: Date.now() + seconds * 1000 })

/**
 * Seconds that are left. Measured by the clock, since timers stand still while the client reads the SMS in
 * another app.
 */
export const useCountdown = (seconds: number) => {
  const [left, setLeft] = useState(seconds)
  const [pause, setPause] = useState(() => begin(seconds))

  useEffect(() => {
    if (pause.endsAt <= Date.now()) return
    const timer = setInterval(() => {
      const rest = Math.max(0, Math.round((pause.endsAt - Date.now()) / 1000))
      // More than at first says that the clock was turned back: nobody waits for hours.
      const now = rest > pause.seconds ? 0 : rest
      setLeft(now)
      if (!now) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [pause])

  const restart = (from: number) => {
    setLeft(from)
    setPause(begin(from))
  }

  return { left, restart }
}

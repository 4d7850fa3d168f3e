import { useState } from 'react'

/**
 * Sheets and modals are drawn in a host, far from the screen that owns them. What their content throws is handed
 * to this function and thrown again here, where the owner's boundary catches it.
 */
export const useThrowHere = () => {
  const [caught, setCaught] = useState<{ error: unknown }>()
  if (caught) throw caught.error
  return (error: unknown) => setCaught({ error })
}

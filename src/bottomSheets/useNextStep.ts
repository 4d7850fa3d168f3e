import { useRef } from 'react'

/** What a confirming sheet goes on with. It runs once: the button can still be pressed while the sheet closes. */
export const useNextStep = () => {
  const nextStep = useRef<() => void>(undefined)
  return {
    setNextStep: (step: () => void) => {
      nextStep.current = step
    },
    runNextStep: () => {
      const step = nextStep.current
      nextStep.current = undefined
      step?.()
    },
  }
}

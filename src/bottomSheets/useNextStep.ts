import { useRef } from 'react'

/** What a confirming sheet goes on with. */
export const useNextStep = () => {
  const nextStep = useRef<() => void>(undefined)
  return {
    setNextStep: (step: () => void) => {
      nextStep.current = step
    },
    runNextStep: () => nextStep.current?.(),
  }
}

import { useRef } from 'react'

/** Keeps the step that a sheet runs once the client has confirmed. */
export const useNextStep = () => {
  const nextStep = useRef<() => void>(undefined)
  return {
    setNextStep: (step: () => void) => {
      nextStep.current = step
    },
    runNextStep: () => nextStep.current?.(),
  }
}

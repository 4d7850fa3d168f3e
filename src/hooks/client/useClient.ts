import { useClientIO } from './useClientIO'
import { useDeclaration } from './useDeclaration'
import { useInitializeClient } from './useInitializeClient'
import { useSignUp } from './useSignUp'

/** The steps of a client's life: signing up, being known again, signing a declaration. */
export const useClient = () => {
  const io = useClientIO()
  const { initializeClient } = useInitializeClient(io)
  const { createClient } = useSignUp(io)
  const { signDeclaration } = useDeclaration(io)
  return { isIO: io.isIO, initializeClient, createClient, signDeclaration }
}

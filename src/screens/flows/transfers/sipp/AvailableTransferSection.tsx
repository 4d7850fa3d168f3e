/*
 * Tells the client from which providers a pension can come and on what conditions.
 * `useOfferedProviders` decides whether the providers are named: the tiles and the first condition
 * appear together for one to three of them, and are both left out otherwise. The remaining
 * conditions are shown in either case.
 */
import type { TransferProvider } from '@/api'
import { Statement, Statements } from '../../declarations/Statements'
import { ProviderTiles } from '../providers/ProviderTiles'
import { useOfferedProviders } from '../providers/useOfferedProviders'

/** "A is", or "A, B or C are". */
const nameProviders = (providers: TransferProvider[]) => {
  const names = providers.map(({ name }) => name ?? '')
  // For A, B and C, the slice joins to "A, B" and `at(-1)` adds C. An empty list would read "or
  // undefined are", so this is called only while the block is shown, which rules that out.
  return names.length === 1 ? `${names[0]} is` : `${names.slice(0, -1).join(', ')} or ${names.at(-1)} are`
}

export const AvailableTransferSection = () => {
  const { filteredProviders, hideProvidersBlock } = useOfferedProviders()
  return (
    <>
      {!hideProvidersBlock && (
        <Statements title="Available to transfer from">
          <ProviderTiles providers={filteredProviders} size={64} />
        </Statements>
      )}
      <Statements title="We can only proceed with this transfer if">
        {!hideProvidersBlock && (
          <Statement>{`${nameProviders(filteredProviders)} your current pension provider;`}</Statement>
        )}
        <Statement>Your pension is not in drawdown; and</Statement>
        <Statement>
          Your pension is not subject to any existing or proposed divorce, earmarking or pension sharing
          order, trustee in bankruptcy order or any other type of court order.
        </Statement>
      </Statements>
    </>
  )
}

import { useEffect } from 'react'
import type { TransferProvider } from '@/api'
import { useAppDispatch, useAppSelector } from '@/hooks'
import type { RootState } from '@/store'
import { fetchTransfersProvidersIO } from '@/store'

/** A form's providers. The refresh brings them; when it has failed, the form asks itself. */
export const useProviders = (select: (state: RootState) => TransferProvider[]) => {
  const dispatch = useAppDispatch()
  const providers = useAppSelector(select)

  const loadMissing = () => {
    if (providers.length === 0) dispatch(fetchTransfersProvidersIO())
  }
  useEffect(loadMissing, [])

  return { providers, loadMissing }
}

import { useIO } from './useIO'

/**
 * For a press that asks the platform before it opens anything: `isBusy` until it has settled, however that ends. For
 * drawing only, as `isIO` is.
 */
export const useBusyPress = <Args extends unknown[]>(press: (...args: Args) => unknown) => {
  const { isIO, whileBusy } = useIO()
  return { isBusy: isIO, press: (...args: Args) => whileBusy(Promise.resolve(press(...args))) }
}

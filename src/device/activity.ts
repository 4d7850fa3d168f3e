/** Answers true when the client has been away too long: the app locks instead. */
type Listener = () => boolean

const listeners = new Set<Listener>()

const report = () => [...listeners].some((listener) => listener())

/**
 * What the client does that `TouchArea` can't see on its way down: the keys of a phone's keyboard, its back
 * button, its own dialogs, and the named actions of a screen reader.
 */
export const activity = {
  /** Tells of a press. True: the app has locked, and the press must do nothing. */
  report,
  /** Makes the handler of a press tell, and do nothing if the app locks. */
  guard:
    <Values extends unknown[]>(onPress?: (...values: Values) => unknown) =>
    (...values: Values) => {
      if (!report()) onPress?.(...values)
    },
  /** Makes the handler of a change tell. It runs in any case: the field has changed already. */
  heardBy:
    <Values extends unknown[]>(onChange?: (...values: Values) => void) =>
    (...values: Values) => {
      report()
      onChange?.(...values)
    },
  listen: (listener: Listener) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

/** Answers true when the client has been away too long: the app locks instead. */
type Listener = () => boolean

const listeners = new Set<Listener>()

const report = () => [...listeners].some((listener) => listener())

/**
 * Reports what the client does where `TouchArea` can't see it: on a phone's keyboard, with its back button, in its own
 * dialogs, and by the named actions of a screen reader.
 */
export const activity = {
  /** Reports a press. True means that the app has locked, and that the press must do nothing. */
  report,
  /** Wraps the handler of a press: reports each press, and skips the handler if the app locks. */
  guard:
    <Values extends unknown[]>(onPress?: (...values: Values) => unknown) =>
    (...values: Values) => {
      if (!report()) onPress?.(...values)
    },
  /** Wraps the handler of a change: reports each change, and always runs the handler: the field has changed already. */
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

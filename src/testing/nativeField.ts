/** React Native's `setTextAndSelection`. Without a place, the caret stays where the system has put it. */
export type FieldCommand = [eventCount: number, text: string | null, start: number, end: number]

export type System = 'android' | 'ios' | 'web'

// biome-ignore lint/suspicious/noExplicitAny: the values and handlers of any native view
type Props = Record<string, any>

/** Where the caret stands once the system has replaced the text by one from the app. */
const carets: Record<System, (caret: number, before: string, after: string) => number> = {
  // ReactEditText.kt replaces the whole text. Android's `SpannableStringBuilder` then moves a caret inside it in proportion.
  android: (caret, before, after) =>
    caret === before.length ? after.length : Math.trunc((caret * after.length) / before.length),
  // RCTTextInputComponentView.mm, `_setAttributedString`: it keeps its distance from the end.
  ios: (caret, before, after) => Math.max(0, after.length - (before.length - caret)),
  web: (_caret, _before, after) => after.length,
}

/**
 * The system's side of a text field, as far as it decides where the next key goes. On a phone the app hears of a key some
 * time later, and answers with a command; in a browser at once.
 */
export const createNativeField = (system: System, getProps: () => Props, act: (run: () => void) => void) => {
  const field = { value: getProps().text ?? getProps().value, start: 0, end: 0 }
  /** The changes by the client so far. What the app answers to an earlier one comes too late. */
  let changes = 0
  const news: (() => void)[] = []

  const place = (start: number, end = start) => Object.assign(field, { start, end })
  const setText = (text: string) => {
    if (text === field.value) return
    place(carets[system](field.start, field.value, text))
    field.value = text
  }
  const target = {
    get value() {
      return field.value
    },
    get selectionEnd() {
      return field.end
    },
    setSelectionRange: place,
  }

  /** Replaces a part of the text, as the keyboard does. */
  const change = (start: number, end: number, keys: string, inputType = '') => {
    field.value = field.value.slice(0, start) + keys + field.value.slice(end)
    place(start + keys.length)
    report(inputType)
  }
  const report = (inputType = '') => {
    changes += 1
    const selection = { start: field.start, end: field.end }
    const nativeEvent = { text: field.value, eventCount: changes, selection, inputType }
    // The text comes first on both phones.
    news.push(
      () => {
        getProps().onChange?.({ nativeEvent, target })
        if (system === 'web') getProps().onChangeText?.(nativeEvent.text)
      },
      () => getProps().onSelectionChange?.({ nativeEvent: { selection } }),
    )
  }

  return {
    /** The text, with "|" for the caret. */
    read: () => `${field.value.slice(0, field.end)}|${field.value.slice(field.end)}`,
    /** `from` ends where the caret or the selection is to begin, `selected` is what that holds. */
    tap: (from: string, selected = '') => {
      place(from.length, from.length + selected.length)
      news.push(() =>
        getProps().onSelectionChange?.({
          nativeEvent: { selection: { start: field.start, end: field.end } },
        }),
      )
    },
    /** "<" is Backspace, ">" the key "Delete". */
    press: (key: string) => {
      const { start, end } = field
      const isSelected = end > start
      if (key === '<') change(isSelected ? start : Math.max(0, start - 1), end, '')
      else if (key === '>') change(start, isSelected ? end : end + 1, '', 'deleteContentForward')
      else change(start, end, key)
    },
    /** The system's own filling in, which Android reports with the caret at the start. */
    fill: (text: string) => {
      field.value = text
      place(system === 'android' ? 0 : text.length)
      report()
    },
    /** The app hears what has happened. */
    deliver: async () => {
      for (const tell of news.splice(0)) act(tell)
      if (system === 'web') setText(getProps().value)
      await Promise.resolve()
    },
    obey: (...[eventCount, text, start, end]: FieldCommand) => {
      if (eventCount !== changes) return
      if (text !== null) setText(text)
      if (start >= 0) place(start, end)
    },
  }
}

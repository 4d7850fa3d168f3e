import { median, ms, print } from './print'

/** From each key until the page has taken its letter and is laid out again. As a text, for the page. */
export const timeKeys = `
  keys = []
  addEventListener('keydown', (event) => (pressed = event.timeStamp), true)
  addEventListener('input', () => queueMicrotask(() => {
    document.body.offsetHeight
    keys.push(performance.now() - pressed)
  }))`

export const printKeys = (keys: number[]) =>
  print(
    'Typing, one key',
    ms(median(keys), 1),
    `a frame lasts 16.7 ms; the slowest key ${ms(Math.max(...keys))}`,
  )

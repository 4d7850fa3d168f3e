import { wait } from '@/services'

const atOnce = 3

let left = atOnce
let pause: Promise<void> | undefined

/**
 * A refresh of all data sends some seventy requests, and each takes milliseconds to prepare. They leave a few at a
 * time, so that the app can answer a press in between.
 */
export const takeTurn = async () => {
  while (!left) await pause
  left -= 1
  pause ??= wait(0).then(() => {
    left = atOnce
    pause = undefined
  })
}

import type { Locator } from '@playwright/test'

/** Longer than a press, in milliseconds. */
const holdTime = 700

/** Opens what only a long press opens. */
export const longPress = (target: Locator) => target.click({ delay: holdTime })

/** A click with no touch or key before it. */
export const pressByScreenReader = (target: Locator) => target.dispatchEvent('click')

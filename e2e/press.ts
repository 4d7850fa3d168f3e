import type { Locator } from '@playwright/test'

/** Longer than a press, in milliseconds. */
const holdTime = 700

/** Opens what only a long press opens. */
export const longPress = (target: Locator) => target.click({ delay: holdTime })

import { AsYouType } from 'libphonenumber-js/min'

/** An international number, with or without its last digits, grouped as its country does. */
export const formatPhone = (text: string | null | undefined) => (text ? new AsYouType().input(text) : '')

/** Where a phone number is from until the client says otherwise. */
export const Locale = { countryCode: 'gb', dialCode: '44' }

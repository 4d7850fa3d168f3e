/** Gives what lies around the app the look that the client has chosen. A phone has nothing there. */
export const showLook = (_choice: 'light' | 'dark' | 'system') => {}

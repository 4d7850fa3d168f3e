import { setStringAsync } from 'expo-clipboard'

export const clipboard = {
  /** Rejects when the text hasn't arrived there. */
  copy: async (text: string) => {
    if (!(await setStringAsync(text))) throw new Error('The clipboard took no text')
  },
}

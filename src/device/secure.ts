import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'

/** Texts that nobody but the app can read. Each call may reject. */
export interface SecureStorage {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  deleteItem: (key: string) => Promise<void>
}

export const secure: SecureStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value),
  deleteItem: (key) => deleteItemAsync(key),
}

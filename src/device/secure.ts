import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { Platform } from 'react-native'

/** Texts that nobody but the app can read. Each call may reject. */
export interface SecureStorage {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  deleteItem: (key: string) => Promise<void>
}

const inKeychain: SecureStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, value) => setItemAsync(key, value),
  deleteItem: (key) => deleteItemAsync(key),
}

/**
 * Android can refuse a key for good, as after some upgrades and moves to a new phone. What can't be written with the
 * usual one then goes to a second place, which has a key of its own. So what lies there is the newer value.
 */
const secondPlace = { keychainService: 'second' }

const inTwoPlaces: SecureStorage = {
  getItem: async (key) => (await getItemAsync(key, secondPlace)) ?? getItemAsync(key),
  setItem: async (key, value) => {
    try {
      await setItemAsync(key, value)
    } catch {
      return setItemAsync(key, value, secondPlace)
    }
    // With a full disk this fails, though the write before it doesn't. Until the app ends, both count all the same.
    await deleteItemAsync(key, secondPlace).catch(() => undefined)
  },
  deleteItem: async (key) => {
    await Promise.all([deleteItemAsync(key), deleteItemAsync(key, secondPlace)])
  },
}

export const secure = Platform.OS === 'android' ? inTwoPlaces : inKeychain

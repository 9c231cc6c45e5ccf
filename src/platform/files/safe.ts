import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

// Syncs go on while the phone is locked.
const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The phone's safe takes no other characters in a key. */
const own = (key: string) => key.replace(/[^\w.-]/g, '');

/** The phone's own safe, which no other app and no backup reads. On an iPhone it outlives the app. */
export const safe = {
  getItem: (key: string) => getItemAsync(own(key), OPTIONS),
  setItem: (key: string, text: string) => setItemAsync(own(key), text, OPTIONS),
  removeItem: (key: string) => deleteItemAsync(own(key), OPTIONS),
};

import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';

const AUTH_INTENT = 'AUTH_INTENT';

/** What the customer was about to do when signing in led them out of the app. */
const persistedAuthIntent = {
  persistAuthIntent: (intent: string) => setItemInAsyncStorage(AUTH_INTENT, intent),
  cleanPersistedAuthIntent: () => deleteItemFromAsyncStorage(AUTH_INTENT),
  getPersistedAuthIntent: () => getItemFromAsyncStorage(AUTH_INTENT).catch(() => null),
};

export const usePersistedAuthIntent = () => persistedAuthIntent;

import type { AppStore } from './createStore';

/** The way to the store for code that runs outside the screens. It must import no part of it. */
class VantuStore {
  private localStore: AppStore | null = null;

  get store(): AppStore {
    // Start-up hands the store over before anything reads it.
    return this.localStore as AppStore;
  }

  setStore(store: AppStore) {
    this.localStore = store;
  }
}

export const vantuStore = new VantuStore();

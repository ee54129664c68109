import { configureStore } from '@reduxjs/toolkit';
import { appReducer, joinedMiddleware } from './joinStore';

export function createStore() {
  return configureStore({
    reducer: appReducer,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(joinedMiddleware),
  });
}

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

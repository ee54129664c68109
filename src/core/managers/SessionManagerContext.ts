import { createContext } from 'react';

export type SessionManager = {
  /** Opens the signed-in app, once a session is held whose owner may use it. */
  signIn: () => Promise<void>;
  signOut: () => Promise<void>;
  isSessionActive: boolean;
  /** True until the app knows whether someone is signed in. */
  isLoading: boolean;
};

export const SessionManagerContext = createContext<SessionManager | undefined>(undefined);

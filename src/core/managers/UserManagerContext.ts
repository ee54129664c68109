/*
 * Declares the context that tells whether the signed-in app is ready.
 */
import { createContext } from 'react';

export type UserManager = { isBootstrapped: boolean };

export const UserManagerContext = createContext<UserManager | undefined>(undefined);

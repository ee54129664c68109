import { createContext } from 'react';
import { flagClient } from './flagClient';

/** The client that the flag hooks read. */
export const FlagClientContext = createContext(flagClient);

import { createContext } from 'react';

/** Tells the page that the tasks have their height, be it none. */
export const OnTasksKnownContext = createContext(() => {});

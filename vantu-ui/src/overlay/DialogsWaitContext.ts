import { createContext } from 'react';

/** Whether a dialog that opens now stays unseen until this changes, as the page that it belongs to isn't shown. */
export const DialogsWaitContext = createContext(false);

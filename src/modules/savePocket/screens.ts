import { goalScreens } from './goal/screens';
import { pocketScreens } from './pocket/screens';

/** What the customer sees and changes of a savings pocket or goal, by the name under which it is opened. */
export const savePocketScreens = { ...pocketScreens, ...goalScreens };

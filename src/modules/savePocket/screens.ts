import { setStackScreens } from '@/core/navigation/hasRoute';
import { goalScreens } from './goal/screens';
import { pocketScreens } from './pocket/screens';

/** All about one savings pocket or goal, by the name under which it is opened. */
export const savePocketScreens = { ...pocketScreens, ...goalScreens };

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('SavePocket', Object.keys(savePocketScreens));

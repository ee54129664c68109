import { setStackScreens } from '@/core/navigation/hasRoute';
import { goalTransferScreens } from '@/modules/moneyMovement/goalTransfer/screens';
import { savePocketScreens as ownScreens } from '@/modules/savePocket/screens';

/** All about one savings pocket or goal; the money gets there by the screens that move money. */
export const savePocketScreens = { ...ownScreens, ...goalTransferScreens };

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('SavePocket', Object.keys(savePocketScreens));

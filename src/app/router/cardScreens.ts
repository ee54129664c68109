import { setStackScreens } from '@/core/navigation/hasRoute';
import { cardStackScreens } from '@/modules/debitCard/activation/cardStackScreens';
import { cardScreens as ownCardScreens } from '@/modules/debitCard/screens';

/** Every screen of the debit card. Modules beside the card's own add theirs here. */
export const cardScreens = { ...ownCardScreens, ...cardStackScreens };

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('Card', Object.keys(cardScreens));

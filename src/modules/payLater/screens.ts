import { setStackScreens } from '@/core/navigation/hasRoute';
import { detailsScreens } from './details/screens';

/** The loans of the lender, by the name under which each page is opened. */
export const payLaterScreens = { ...detailsScreens };

// Told before the stack itself loads: links and many places ask whether what they offer is there.
setStackScreens('PayLater', Object.keys(payLaterScreens));

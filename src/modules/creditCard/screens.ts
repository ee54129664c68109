import { setStackScreens } from '@/core/navigation/hasRoute';
import { activationScreens } from './activation/screens';
import { activityScreens } from './activity/screens';
import { checklistScreens } from './checklist/screens';

/** The credit card from day to day, by the name under which each page is opened. */
export const creditCardScreens = { ...activityScreens, ...activationScreens, ...checklistScreens };

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('CreditCardStack', Object.keys(creditCardScreens));

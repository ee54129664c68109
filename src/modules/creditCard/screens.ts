import { activationScreens } from './activation/screens';
import { activityScreens } from './activity/screens';
import { checklistScreens } from './checklist/screens';

/** The credit card from day to day, by the name under which each page is opened. */
export const creditCardScreens = { ...activityScreens, ...activationScreens, ...checklistScreens };

import type { CreditCardInAppScreens } from '../stack/screens';

/** What is offered, before the questions and after them. */
export const offerScreens: CreditCardInAppScreens = {};

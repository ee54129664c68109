/*
 * Merges nine string tables into one object and registers it as soon as the module is loaded. If
 * two tables shared a key, the one spread later would win.
 */
import { addStrings } from '@/core/strings/stringTable';
import { agreementStrings } from './agreementStrings';
import { applicationDisclosureStrings } from './applicationDisclosureStrings';
import { cardAndAccountStrings } from './cardAndAccountStrings';
import { electronicCommunicationStrings } from './electronicCommunicationStrings';
import { otherInformationStrings } from './otherInformationStrings';
import { paymentInformationStrings } from './paymentInformationStrings';
import { privacyPolicyStrings } from './privacyPolicyStrings';
import { ratesTableStrings } from './ratesTableStrings';
import { rewardsTermsStrings } from './rewardsTermsStrings';

/** The legal disclosures of the credit card offer. */
export const creditCardOfferSchumerStrings = {
  ...ratesTableStrings,
  ...applicationDisclosureStrings,
  ...electronicCommunicationStrings,
  ...paymentInformationStrings,
  ...cardAndAccountStrings,
  ...agreementStrings,
  ...otherInformationStrings,
  ...rewardsTermsStrings,
  ...privacyPolicyStrings,
};

// Runs on import, so a module that needs these texts has to import this one, directly or through
// another, before looking them up.
addStrings(creditCardOfferSchumerStrings);

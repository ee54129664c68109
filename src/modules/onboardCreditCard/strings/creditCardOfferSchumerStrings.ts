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

/** What the key of a text ends in when each kind of offer has its own. */
export const suffixMap = {
  CASH_REWARDS_T1: 'CashRewards',
  CASH_REWARDS_T2: 'CashRewards',
  GROVANE_SPEND: 'GrovaneSpend',
  COMBO: 'Combo',
} as const;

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

addStrings(creditCardOfferSchumerStrings);

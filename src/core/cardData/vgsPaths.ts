import {
  BANKING_BASE_URL,
  COMMAND,
  ONBOARDING_BASE_URL,
} from '@/core/api/constants/generalConstants';

/** Where card data goes at its back end. */
export const VGSEndpointPaths = {
  WALLET_V1: '/wallet/v1/card',
  ONBOARDING: `/${ONBOARDING_BASE_URL}/${COMMAND}`,
  BANKING: `/${BANKING_BASE_URL}/${COMMAND}`,
} as const;

/** An address reads these as steps between folders, however they are written. */
const IS_STEP = /^\.{0,2}$/;

/** Keeps an id from being read as more than one part of a path. */
function segment(id: string): string {
  if (IS_STEP.test(id)) throw new Error('An id is missing in the path of card data');
  return encodeURIComponent(id);
}

const creditCards = (accountId: string) => `/credit-card/v1/accounts/${segment(accountId)}/cards`;

export const makePosLoanApplicationsDynamicVgsPath = (applicationId: string) =>
  `/posloan/v1/applications/${segment(applicationId)}/card`;

export const makePosLoanAccountDynamicVgsPath = (accountId: string, loanId: string) =>
  `/posloan/v1/accounts/${segment(accountId)}/loans/${segment(loanId)}/card`;

export const makeCreditCardRevealDynamicVgsPath = (accountId: string, cardId: string) =>
  `${creditCards(accountId)}/${segment(cardId)}/pan`;

export const makeCreditCardRequestNewCardNumberDynamicVgsPath = (accountId: string) =>
  `${creditCards(accountId)}/generate-new-virtual-card`;

export const makeCreditCardActivateViaCvcDynamicPath = (accountId: string, cardId: string) =>
  `${creditCards(accountId)}/${segment(cardId)}/activate-with-cvv`;

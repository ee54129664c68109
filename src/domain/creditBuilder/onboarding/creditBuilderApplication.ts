import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingUserPlusStatus } from '@/domain/bankingUser/endpoints';
import type { AcceptedDocument } from '@/domain/onboarding/endpoints';
import type { OnboardingRoute } from '@/domain/onboarding/nextScreen/determineStateData';
import {
  type CreditBuilderApplication,
  CreditBuilderDeclineReason,
  CreditBuilderState,
  type SelectedPaymentDetails,
} from './endpoints';
import './strings';

/** Where the customer came from, and goes back to. */
export type CreditBuilderHost = 'HomeTab' | 'Discover' | 'CreditInsights';

const UNEXPECTED = 'UnexpectedApplicationStateScreen';

const SCREEN_OF: Partial<Record<CreditBuilderState, string>> = {
  FACTA_MATCHED_NUMBER: 'OnboardingCreditBuilderFactaConsentScreen',
  FACTA_MISMATCHED_NUMBER: 'OnboardingCreditBuilderFactaConsentScreen',
  APPROVED: 'CreditBuilderPaymentReviewV4',
  ACCEPTED: 'CreditBuilderPaymentReviewV4',
  DECLINED: 'CreditBuilderDeniedScreen',
  EXPIRED: 'OnboardingStartUserAuthScreen',
};

/** Where an applicant goes on. The key leads back to a screen of that name which is open. */
export function determineCreditBuilderResponseState(
  application?: Pick<CreditBuilderApplication, 'state' | 'decline_reason'>,
  hostScreen?: CreditBuilderHost,
): OnboardingRoute {
  const name = application ? (SCREEN_OF[application.state] ?? UNEXPECTED) : 'Welcome';
  const route = { name, key: name };
  if (name === 'CreditBuilderPaymentReviewV4') {
    return { ...route, params: { hostScreen: hostScreen || 'HomeTab' } };
  }
  return name === 'CreditBuilderDeniedScreen'
    ? { ...route, params: { declineReason: application?.decline_reason } }
    : route;
}

/** The customer waits until the application is decided. */
export const isDecided = ({ state }: CreditBuilderApplication) =>
  state !== CreditBuilderState.Submitted && state !== CreditBuilderState.NonExistent;

/** The same for who has answered a fraud alert, which the application may still tell of for a while. */
export const isChecked = (application: CreditBuilderApplication) =>
  isDecided(application) &&
  application.state !== CreditBuilderState.FactaMatchedNumber &&
  application.state !== CreditBuilderState.FactaMismatchedNumber;

const OPEN: CreditBuilderState[] = [
  CreditBuilderState.Submitted,
  CreditBuilderState.Approved,
  CreditBuilderState.Accepted,
  CreditBuilderState.FactaMatchedNumber,
  CreditBuilderState.FactaMismatchedNumber,
];

/** Whether the customer goes on with it. Who was declined, or took too long, applies anew. */
export const isOpen = ({ state }: CreditBuilderApplication) => OPEN.includes(state);

export const CreditBuilderUserPlusStatus = {
  plusUser: 'PLUS_USER',
  nonPlusDDConnected: 'NON_PLUS_USER_DD_CONNECTED',
  nonPlusDDNotConnected: 'NON_PLUS_USER_DDA_NOT_CONNECTED',
} as const;

/** Credit builder comes with the paid tier, and that with paychecks. */
export function determineCreditBuilderPlusOnboardingStatus(status?: BankingUserPlusStatus) {
  if (status?.is_plus_user) return CreditBuilderUserPlusStatus.plusUser;
  const isPaidIn = status?.is_paycheck_user || (status?.current_month_amount ?? 0) > 0;
  return isPaidIn
    ? CreditBuilderUserPlusStatus.nonPlusDDConnected
    : CreditBuilderUserPlusStatus.nonPlusDDNotConnected;
}

/** The back end tells accounts apart by their records; ids say of which kind they are. */
export function convertSelectedPaymentToDetails(id: string): SelectedPaymentDetails {
  if (id.includes('pocket')) return { type: 'BANKING_POCKET_AGGREGATE', pocket_id: id };
  return id.includes('wallet_device')
    ? { type: 'BANKING_DEBIT_WALLET_DEVICE_AGGREGATE', device_id: id }
    : { type: 'BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE', linked_account_id: id };
}

export const toAcceptedTcs = (documents: AcceptedDocument[]): Record<string, string> =>
  Object.fromEntries(documents.map(({ name, tc_id = '' }) => [name, tc_id]));

/** Why there is no account, and what the customer can do. */
export function getSubtitleByDeclineReason(reason = ''): string {
  const { AgeRestriction18, AgeRestriction21, StateRestriction, CreditFreeze } =
    CreditBuilderDeclineReason;
  switch (reason) {
    case AgeRestriction18:
    case AgeRestriction21:
      return templateTs1('onboardingCreditBuilderDeniedAgeRestrictionSubtitle', {
        applicantAge: reason === AgeRestriction21 ? '21' : '18',
      });
    case StateRestriction:
      return templateTs1('onboardingCreditBuilderDeniedStateRestrictionSubtitle');
    case CreditFreeze:
      return templateTs1('onboardingCreditBuilderDeniedCreditFreezeSubtitle');
    default:
      return templateTs1('onboardingCreditBuilderDeniedSubtitle');
  }
}

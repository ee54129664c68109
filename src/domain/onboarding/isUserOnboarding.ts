/*
 * Decides whether a customer still has onboarding to do, weighing the evidence in steps:
 * enrollments at hand, then the onboarding profile, then the who-am-I reply. The first sign of a
 * finished or restricted customer ends it with false, which spares the requests after it. The
 * small exported readers take the who-am-I reply apart and treat an absent product as not found or
 * without access. Failed queries reject out of isUserOnboarding, whereas
 * isAssociatedPosLoanUserStatus turns a failure into an answer.
 */
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import type { Enrollments, EnrollmentsReply } from '@/core/enrollments/Enrollments';
import {
  hasCreditCardEnrollment,
  hasPayLaterEnrollment,
  isCreditInsightsWalletUser,
  isExistingUser,
} from '@/core/enrollments/enrollmentRules';
import { ProfilePIIUpdateStatus, type ProfileUser } from '@/core/profile/types';
import { hasScope, SCOPES } from '@/core/session/claims';
import { type PosLoanSummary, type ProductEntry, type WhoAmI, WhoAmIStatus } from './endpoints';

/** The function of a lazy query hook. */
export type Trigger<Argument, Reply> = (argument: Argument) => { unwrap: () => Promise<Reply> };

export type WhoAmITrigger = Trigger<{ user_id: string }, WhoAmI>;
export type ProfileTrigger = Trigger<undefined, ProfileUser>;
export type EnrollmentsTrigger = Trigger<{ userId: string }, EnrollmentsReply>;

type Options = {
  userId: string;
  triggerWhoAmIQuery: WhoAmITrigger;
  triggerGetProfileUserOnboarding: ProfileTrigger;
  isPartnerDDAFlow?: boolean;
  scope?: string;
  isPosLoanFlow?: boolean;
  isPosLoanFlowV2?: boolean;
  enrollments?: Enrollments;
};

/**
 * The checking statuses that leave onboarding open. With any other one the answer is false even
 * without app access: OnboardingComplete with has_app_access false and no wallet gives false.
 */
const WITHOUT_CHECKING: string[] = [
  WhoAmIStatus.Denied,
  WhoAmIStatus.Expired,
  WhoAmIStatus.InProgress,
  WhoAmIStatus.NotFound,
];

/** Whether a signed-in customer must still go through onboarding. */
export async function isUserOnboarding(options: Options): Promise<boolean> {
  const { enrollments, isPosLoanFlow, isPosLoanFlowV2, scope, userId } = options;
  // Costs no request. Without enrollments nothing is concluded, and the queries below decide.
  if (enrollments && isHeldByProducts(enrollments, isPosLoanFlowV2)) return false;

  // The profile is asked for only when the token carries the onboarding scope; other tokens go
  // straight on to who-am-I.
  if (hasScope(SCOPES.ONBOARDING, scope)) {
    const profile = await options.triggerGetProfileUserOnboarding(undefined).unwrap();
    if (profile.pii_update_status === ProfilePIIUpdateStatus.RESTRICTED) return false;
  }

  const whoAmI = await options.triggerWhoAmIQuery({ user_id: userId }).unwrap();
  if (isExistingUserBasedOnExistingPosLoans(whoAmI)) return false;
  if (hasDepositAccountAppAccess(whoAmI) || hasLoanAccountAppAccess(whoAmI)) return false;

  const isWithoutChecking = WITHOUT_CHECKING.includes(getDepositAccountWhoAmIStatus(whoAmI));
  // Without a wallet the checking status alone decides. A customer with no products at all reads
  // as NotFound, which gives true.
  if (!hasWalletAccountAppAccess(whoAmI)) return isWithoutChecking;

  // A wallet customer whom a partner brings for the checking account applies for it first.
  const isSentForChecking =
    options.isPartnerDDAFlow &&
    !hasScope(SCOPES.LOGIN_WITH_PASSCODE, scope) &&
    !isPosLoanFlow &&
    !isPosLoanFlowV2;
  // Wallet access normally means done. Only the partner flow, with no passcode login scope and no
  // pay-later flow, lets the checking status count again.
  return isSentForChecking ? isWithoutChecking : false;
}

/**
 * Being an existing user is enough only in the second pay-later flow; the other three enrollments
 * settle it in every flow.
 */
const isHeldByProducts = (enrollments: Enrollments, isPosLoanFlowV2?: boolean) =>
  (isPosLoanFlowV2 && isExistingUser(enrollments)) ||
  hasPayLaterEnrollment(enrollments) ||
  hasCreditCardEnrollment(enrollments) ||
  isCreditInsightsWalletUser(enrollments);

export const getDepositAccountWhoAmIStatus = ({ products }: WhoAmI): WhoAmIStatus =>
  products?.demand_deposit_accounts?.status ?? WhoAmIStatus.NotFound;

/** Where the back end doesn't say it, who has signed up for a product gets in. */
const letsIn = (product?: ProductEntry): boolean =>
  product?.has_app_access ?? product?.status === WhoAmIStatus.OnboardingComplete;

/**
 * An explicit false from the back end stands even beside OnboardingComplete, since ?? passes on
 * null and undefined alone.
 */
export const hasDepositAccountAppAccess = ({ products }: WhoAmI): boolean =>
  letsIn(products?.demand_deposit_accounts);

export const hasWalletAccountAppAccess = ({ products }: WhoAmI): boolean =>
  letsIn(products?.vantu_wallet);

/**
 * Differs from the other two products in its fallback, which looks at the state of the loan and
 * not at the status of the product.
 */
export const hasLoanAccountAppAccess = (whoAmI: WhoAmI): boolean =>
  whoAmI.products?.pos_loan?.has_app_access ??
  existingPosLoanFromWhoAmI(whoAmI)?.state === 'ACCEPTED';

/** The pay-later loan a customer has already applied for: the current one, else the last. */
export const existingPosLoanFromWhoAmI = ({ products }: WhoAmI): PosLoanSummary | undefined =>
  products?.pos_loan?.active_applications?.[0] ?? products?.pos_loan?.most_recent_application;

export const isExistingUserBasedOnExistingPosLoans = (whoAmI: WhoAmI): boolean =>
  existingPosLoanFromWhoAmI(whoAmI)?.verified_user ?? false;

/**
 * A customer without any loan gives undefined on the left, which equals no id, so the answer is
 * false.
 */
export const hasExistingPosLoanMatchingPosLoanFromLink = (
  whoAmI: WhoAmI,
  posLoanId: string,
): boolean => existingPosLoanFromWhoAmI(whoAmI)?.pos_loan_id === posLoanId;

/** Whether a pay-later loan was started for this customer, as far as the back end denies it. */
export async function isAssociatedPosLoanUserStatus({
  triggerGetPosLoan,
  posLoanId,
}: {
  triggerGetPosLoan: Trigger<{ posLoanId: string }, unknown>;
  posLoanId: string;
}): Promise<boolean> {
  try {
    await triggerGetPosLoan({ posLoanId }).unwrap();
    return true;
  } catch (error) {
    // Only the forbidden error counts as a denial. A failure of any other kind yields true, so
    // true doesn't prove that the loan was read.
    return !isPosLoanOnboardingForbiddenUserError(error);
  }
}

import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { applicationsApi } from './applicationsApi';
import { type OnboardingReply, ORGANIC_CHANNEL, WhoAmIStatus } from './endpoints';
import { getWhoAmISelect, whoAmIApi } from './whoAmIApi';

/*
 * Whether an application has arrived although no yes came back. What was known before says whether what
 * is found now is the new one.
 */

const stateOf = ({ getState }: ApiStore) => getState() as RootState;

const OPEN: ApplicationStatus[] = [ApplicationStatus.Started, ApplicationStatus.TCsRequired];
const ASKS_FOR_MORE: ApplicationStatus[] = [
  ApplicationStatus.VerifyPiiRequired,
  ApplicationStatus.FullSsnRequested,
];

/** Whether an application is with the bank, or was decided there. */
export const isSubmitted = ({ status }: OnboardingApplication) => !OPEN.includes(status);

/** The same for one that may have been sent before, and asked for a detail once more. */
export async function isApplicationSent(
  { application_id }: { application_id: string },
  store: ApiStore,
): Promise<boolean> {
  const before = selectApplication(stateOf(store));
  const { getApplication } = applicationsApi.endpoints;
  const now = await readNow(store, getApplication, { application_id });
  if (!ASKS_FOR_MORE.includes(now.status)) return isSubmitted(now);
  return before !== undefined && askedFor(now) !== askedFor(before);
}

const askedFor = ({ status, step_up_data }: OnboardingApplication) =>
  `${status} ${step_up_data?.pii_fields?.[0]}`;

async function readProducts(store: ApiStore) {
  const user_id = selectUserId(stateOf(store));
  const before = getWhoAmISelect(stateOf(store), { user_id })?.products;
  const { getOnboardingWhoAmI } = whoAmIApi.endpoints;
  const { products: now } = await readNow(store, getOnboardingWhoAmI, { user_id });
  return { before, now };
}

/** The checking account's application of a customer whose identity is on file. */
export async function findCrossSellApplication(_start: unknown, store: ApiStore) {
  const { before, now } = await readProducts(store);
  const application_id = now?.demand_deposit_accounts?.application_id;
  const isNew = application_id !== before?.demand_deposit_accounts?.application_id;
  return application_id && isNew ? { reply: { application_id } } : false;
}

const WALLET_DECISIONS: Partial<Record<WhoAmIStatus, ApplicationStatus>> = {
  [WhoAmIStatus.OnboardingComplete]: ApplicationStatus.WalletApproved,
  [WhoAmIStatus.Denied]: ApplicationStatus.Denied,
  [WhoAmIStatus.InProgress]: ApplicationStatus.Pending,
};

const decisionOf = (status?: WhoAmIStatus) => status && WALLET_DECISIONS[status];

/** What was decided on who applied for the wallet. */
export async function findWalletDecision(
  _application: unknown,
  store: ApiStore,
  hasYes = false,
): Promise<false | { reply: OnboardingReply<'SUBMIT_TAMLO_APPLY'> }> {
  const { before, now } = await readProducts(store);
  const application_status = decisionOf(now?.vantu_wallet?.status);
  // Who applies once more may get the same answer.
  const isNew = hasYes || application_status !== decisionOf(before?.vantu_wallet?.status);
  return application_status && isNew ? { reply: { application_status } } : false;
}

/**
 * What became of an earlier application for the wallet, which is then not sent again. Whoever was declined may apply
 * anew, and one in progress may only be a visit that was claimed.
 * @param visit The application that a partner's visit has brought.
 */
export async function readWalletDecision(
  store: ApiStore,
  visit?: string,
): Promise<ApplicationStatus | undefined> {
  const { now } = await readProducts(store);
  const { status, channel } = now?.vantu_wallet ?? {};
  const decision = decisionOf(status);
  if (decision !== ApplicationStatus.Pending) {
    return decision === ApplicationStatus.WalletApproved ? decision : undefined;
  }
  // No visit comes that way.
  const isInReview = channel === ORGANIC_CHANNEL || (await isVisitInReview(store, visit));
  return isInReview ? decision : undefined;
}

const IN_REVIEW: ApplicationStatus[] = [
  ApplicationStatus.Submitted,
  ApplicationStatus.Pending,
  ApplicationStatus.ManualReviewRequired,
];

async function isVisitInReview(store: ApiStore, application_id?: string): Promise<boolean> {
  if (!application_id) return false;
  const { getApplication } = applicationsApi.endpoints;
  return readNow(store, getApplication, { application_id }).then(
    ({ status }) => IN_REVIEW.includes(status),
    () => false,
  );
}

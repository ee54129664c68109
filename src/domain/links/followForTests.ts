/*
 * Sends one link through audienceOf and routeLink for a made-up customer and returns what came of
 * it as plain values that a test can compare. A call builds its own store, list of deferred links
 * and context, so these don't carry over to the next call. The defaults describe data that has
 * loaded and features that work, and the changes passed in replace single parts of that. The
 * result holds the target both as a raw state and as a line of text.
 */
import { createStore } from '@/core/store/createStore';
import { getAllBankingAvailabilityFlagsWithStatus } from '@/domain/banking/availability/availabilityFlags';
import { BANKING_FEATURE_AVAILABLE } from '@/domain/banking/availability/availabilityStatuses';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import type { BankingSwitches } from './bankingLinkHandlers';
import type { LinkContext, LinkDependencies } from './LinkContext';
import type { LinkState } from './LinkState';
import { audienceOf, routeLink } from './routeLink';

/**
 * The two ids differ, as in late and loan-late, so a result shows which of them a screen was
 * given. The cast covers for the fields that are left out here.
 */
const loan = (id: string, state: string, pause_reason?: string) =>
  ({ loan_id: `loan-${id}`, partner_loan_id: id, state, pause_reason }) as PayLaterLoan;
const pocket = (pocket_id: string, type: PocketType, status?: 'FROZEN') =>
  ({ pocket_id, type, status }) as BankingPocket;

export type Changes = {
  banking?: Partial<Omit<BankingSwitches, 'bankingFlagsAvailability'>>;
  /** Features that are out of service, with what is wrong. */
  down?: Partial<BankingSwitches['bankingFlagsAvailability']>;
  dependencies?: Partial<LinkDependencies>;
  hasCreditCard?: boolean;
  isBankingUser?: boolean;
  lacksChecking?: boolean;
  isBankingLite?: boolean;
  hasChecking?: boolean;
  launchUtms?: LinkContext['launchUtms'];
  flags?: { isV2?: boolean; hasFrontDoor?: boolean; isLDFlagsInitialized?: boolean };
};

/** Follows a link, and tells where it leads as "Welcome, Onboarding > Screen {parameters}". */
export function follow(link: string, changes: Changes = {}) {
  // hasChecking and lacksChecking are independent: the first decides whether p1 is among the
  // pockets, the second is only passed on in userData. A test for a customer without a checking
  // account may have to set both.
  const {
    banking,
    down,
    dependencies,
    hasCreditCard = false,
    flags = {},
    hasChecking = true,
    isBankingUser = false,
    lacksChecking = false,
    isBankingLite = false,
  } = changes;
  const store = createStore();
  const deferred: string[] = [];
  const context: LinkContext = {
    dispatch: store.dispatch,
    // Collected in order and never opened, so a test sees exactly what was put off.
    deferLink: (path) => deferred.push(path),
    dependencies: {
      isPayLaterLoansReady: true,
      isPointsReady: true,
      isRewardsReady: true,
      isRewardsEligible: true,
      isBankingUserFeaturesReady: true,
      isBankingPocketsReady: true,
      ...dependencies,
    },
    userData: {
      allPayLaterLoans: [
        loan('late', 'DELINQUENT'),
        loan('new', 'PENDING'),
        loan('done', 'SETTLED'),
        loan('hidden', 'HIDDEN'),
        loan('stopped', 'PAUSED', 'OTHER'),
        loan('returned', 'PAUSED', 'RETURN'),
      ],
      pockets: [
        ...(hasChecking ? [pocket('p1', PocketType.Spending)] : []),
        pocket('p2', PocketType.Saving),
        pocket('p3', PocketType.Saving, 'FROZEN'),
        pocket('p4', PocketType.PosLoan),
      ],
      hasCreditCard,
      isBankingUser,
      lacksChecking,
      isBankingLite,
      banking: {
        isDownstateEnabled: true,
        bankingFlagsAvailability: {
          ...getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE),
          ...down,
        },
        isNewTransferExperienceEnabled: true,
        isGlobalTransferEnabled: true,
        isGlobalTransferOnboardingCompleted: true,
        isRdcEnabled: true,
        isNewCheckDepositExperienceEnabled: true,
        isWebBuild: false,
        ...banking,
      },
    },
    flags: {
      // Compared with true, so an omitted flag counts as off. isLDFlagsInitialized falls back to
      // true instead, because an onboarding link is deferred while it is false.
      getOnboardingV2Enabled: () => flags.isV2 === true,
      getFrontDoorEnabled: () => flags.hasFrontDoor === true,
      getEcomV2Enabled: () => true,
      getGrovaneShopperV2Enabled: () => flags.isV2 === true,
      isLDFlagsInitialized: flags.isLDFlagsInitialized ?? true,
    },
    launchUtms: changes.launchUtms ?? { utm_source: 'launch' },
  };
  // Without an audience routeLink isn't called, and both state and place stay undefined.
  const audience = audienceOf(link, false);
  const state = audience && routeLink(link, audience, context);
  // Has to come after routing, which is what fills the store with the link's details.
  const { onboarding, utms } = store.getState();
  return {
    state,
    place: state && describeState(state),
    deferred,
    audience,
    noted: { ...onboarding?.onboarding, ...utms.utms },
  };
}

/**
 * With an index only that route is described, without one they all are, joined by commas. A route
 * with a nested state shows the nested screens and drops its own params; empty params are left
 * out.
 */
const describeState = ({ routes, index }: LinkState): string =>
  (index === undefined ? routes : routes.slice(index, index + 1))
    .map(({ name, params, state }) =>
      state
        ? `${name} > ${describeState(state)}`
        : params && JSON.stringify(params) !== '{}'
          ? `${name} ${JSON.stringify(params)}`
          : name,
    )
    .join(', ');

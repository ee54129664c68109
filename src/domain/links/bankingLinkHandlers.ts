import { withoutQuery } from '@/core/links/linkPaths';
import { REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY } from '@/core/links/queryParamKeys';
import { baseLogger } from '@/core/logger/baseLogger';
import type {
  BankingAvailabilityFlagKey,
  BankingFlagsAvailability,
} from '@/domain/banking/availability/availabilityFlags';
import {
  isBankingFeatureAvailable,
  isBankingFeatureLedgerOutage,
} from '@/domain/banking/availability/availabilityStatuses';
import { BALANCE_PATH_DEFAULT, type LinkState, leadTo, ON_PHONES_ONLY } from './LinkState';
import {
  ADD_MONEY_LINK_REGEX,
  BANKING_REFER_A_FRIEND_REMINDER_DEEP_LINK_REGEX,
  BILL_PAY_PROMO_LINK,
  CASH_ADVANCE_ACTIVITY_LINK,
  GLOBAL_TRANSFER_COUNTRY_SELECT_LINK,
  GLOBAL_TRANSFER_ONBOARDING_LINK,
  GLOBAL_TRANSFER_PROMO_LINK,
} from './linkPatterns';
import { getParamIfValid } from './onboardingLinkParams';
import { stateOfPlainLink } from './plainLinks';
import { queryOf } from './utms';

const logger = baseLogger.extend('LINKING');

/** What decides which screen of the checking account a customer gets. */
export type BankingSwitches = {
  /** Off: every feature counts as being in service. */
  isDownstateEnabled: boolean;
  bankingFlagsAvailability: BankingFlagsAvailability;
  isNewTransferExperienceEnabled: boolean;
  isGlobalTransferEnabled: boolean;
  isGlobalTransferOnboardingCompleted: boolean;
  isRdcEnabled: boolean;
  isNewCheckDepositExperienceEnabled: boolean;
  /** Checks take a phone's camera, friends its text messages, and merchants' cards software for phones. */
  isWebBuild: boolean;
};

export type BankingLink = BankingSwitches & { path: string };

type Gate = Pick<BankingSwitches, 'isDownstateEnabled' | 'bankingFlagsAvailability'> & {
  feature: BankingAvailabilityFlagKey;
  defaultRouteResult: LinkState | undefined;
};

/** Leads to the balance instead while the feature is out of service. */
export function checkBankingFeatureAvailability(gate: Gate): LinkState | undefined {
  const { isDownstateEnabled, feature, defaultRouteResult, bankingFlagsAvailability } = gate;
  if (!isDownstateEnabled || isBankingFeatureAvailable(bankingFlagsAvailability[feature])) {
    return defaultRouteResult;
  }
  return goToBalance(feature);
}

function goToBalance(feature: BankingAvailabilityFlagKey) {
  logger.info(`${feature} unavailable due to downstate, return to BALANCE`);
  return BALANCE_PATH_DEFAULT;
}

const TRANSFER_FEATURES: BankingAvailabilityFlagKey[] = [
  'MOVE_MONEY_ACH_OUT',
  'MOVE_MONEY_DEBIT_OCT',
  'ADD_MONEY_ACH_IN',
  'ADD_MONEY_DEBIT_AFT',
];

export const TRANSFER_LINK = 'link/banking/transfer';

/** Only the ledger takes all ways of moving money with it; a vendor's outage leaves the others. */
export function handleTransfersLink(link: BankingLink): LinkState | undefined {
  const { isDownstateEnabled, bankingFlagsAvailability } = link;
  const blocked = TRANSFER_FEATURES.find((feature) =>
    isBankingFeatureLedgerOutage(bankingFlagsAvailability[feature]),
  );
  return isDownstateEnabled && blocked
    ? goToBalance(blocked)
    : stateOfPlainLink(getTransferStatePath(link));
}

/** Customers have either the two newer screens or the one that does both. */
export function getTransferStatePath({
  path,
  isNewTransferExperienceEnabled,
}: Pick<BankingLink, 'path' | 'isNewTransferExperienceEnabled'>): string {
  if (!isNewTransferExperienceEnabled) return TRANSFER_LINK;
  return ADD_MONEY_LINK_REGEX.test(path) ? 'link/banking/add-money' : 'link/banking/transfer-money';
}

export function handleBillPayLink(link: BankingLink) {
  const isPromo = withoutQuery(link.path) === BILL_PAY_PROMO_LINK;
  return checkBankingFeatureAvailability({
    ...link,
    feature: 'BILL_PAY',
    defaultRouteResult: isPromo
      ? leadTo('MoveMoney', { screen: 'BillPayLanding' })
      : stateOfPlainLink(link.path),
  });
}

export const handleGlobalTransferLink = (link: BankingLink) =>
  checkBankingFeatureAvailability({
    ...link,
    feature: 'GLOBAL_TRANSFER',
    defaultRouteResult: globalTransferState(link),
  });

function globalTransferState(link: BankingLink): LinkState | undefined {
  const path = withoutQuery(link.path);
  if (!link.isGlobalTransferEnabled) return BALANCE_PATH_DEFAULT;
  if (path === GLOBAL_TRANSFER_PROMO_LINK) {
    return leadTo('GlobalTransfer', {
      screen: 'GlobalTransferFTUXScreen',
      params: { canSeeFTUXScreenAgain: true },
    });
  }
  if (!link.isGlobalTransferOnboardingCompleted) {
    return stateOfPlainLink(GLOBAL_TRANSFER_ONBOARDING_LINK);
  }
  return stateOfPlainLink(
    path === GLOBAL_TRANSFER_ONBOARDING_LINK ? GLOBAL_TRANSFER_COUNTRY_SELECT_LINK : path,
  );
}

export function handleRdcLink(link: BankingLink) {
  if (link.isWebBuild) return ON_PHONES_ONLY;
  return checkBankingFeatureAvailability({
    ...link,
    feature: 'RDC',
    defaultRouteResult: checkDepositState(link),
  });
}

function checkDepositState(link: BankingLink) {
  if (!link.isRdcEnabled)
    return leadTo('MoveMoney', { screen: 'CheckDepositCrossSellInterstitial' });
  return link.isNewCheckDepositExperienceEnabled
    ? leadTo('MoveMoney', { screen: 'CheckDepositV2' })
    : stateOfPlainLink(link.path);
}

export const handleCardSwitchingLink = (link: BankingLink) =>
  link.isWebBuild
    ? ON_PHONES_ONLY
    : checkBankingFeatureAvailability({
        ...link,
        feature: 'PAYMENT_SWITCHING',
        defaultRouteResult: stateOfPlainLink(link.path),
      });

/**
 * The programme is only for customers of whom the back end says so, which takes the switch, and for
 * phones: friends get a text message.
 */
export const handleBankingReferAFriendLink = (link: BankingLink) =>
  checkBankingFeatureAvailability({
    ...link,
    feature: 'REFER_A_FRIEND_V2',
    defaultRouteResult: referAFriendState(link),
  });

function referAFriendState(link: BankingLink) {
  if (!link.isDownstateEnabled) return BALANCE_PATH_DEFAULT;
  return link.isWebBuild ? ON_PHONES_ONLY : getBankingReferAFriendPath(link.path);
}

/** The link names the campaign in which it was sent. */
function getBankingReferAFriendPath(path: string) {
  const query = queryOf(path);
  const isReminder = BANKING_REFER_A_FRIEND_REMINDER_DEEP_LINK_REGEX.test(path);
  return leadTo('ReferAFriend', {
    screen: isReminder ? 'BankingReferAFriendReminderInterstitial' : 'BankingReferAFriendScreen',
    params: {
      campaignId: getParamIfValid(query, REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY),
      campaignName: getParamIfValid(query, 'campaignName'),
    },
  });
}

export const handleCashAdvanceLink = (link: BankingLink) =>
  checkBankingFeatureAvailability({
    ...link,
    feature: 'CASH_ADVANCE',
    defaultRouteResult:
      withoutQuery(link.path) === CASH_ADVANCE_ACTIVITY_LINK
        ? leadTo('CashAdvance', { screen: 'CashAdvanceActivityScreen' })
        : leadTo('CashAdvance', { screen: 'CashAdvanceFTUXScreen' }),
  });

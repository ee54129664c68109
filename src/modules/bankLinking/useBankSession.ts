import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { playedPartnerUrl } from '@/core/settings/environment';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AnalyticsProperties } from '@/platform/analytics';
import {
  type BankLinkingEvent,
  type BankLinkingOutcome,
  NO_SERVICE,
} from '@/platform/bankLinking/bankLinking';
import { openBankLinking } from '@/platform/bankLinking/openBankLinking';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Bank linking', teamTag: 'MONEY' });

/** How the firm says that an account needs no more confirming. */
export const isConfirmedAlready = (outcome: BankLinkingOutcome) =>
  outcome.type === 'exit' && outcome.errorCode === 'MICRODEPOSITS_ALREADY_VERIFIED';

/** Gives a function that opens the screens of the firm that links banks, and tells how they ended. */
export function useBankSession() {
  const track = useAnalyticsTrack();
  const dispatch = useAppDispatch();

  return async (linkToken: string): Promise<BankLinkingOutcome> => {
    const onEvent = (event: BankLinkingEvent) => void track(...toAnalytics(event));
    const address = playedPartnerUrl(STAND_IN_PATHS.BANK_LINKING);
    const outcome = await openBankLinking({ linkToken, onEvent }, address).catch((error) => {
      logger.error('The bank-linking session broke off', { error });
      return NO_SERVICE;
    });
    if (outcome === NO_SERVICE) {
      logger.error(NO_SERVICE.errorMessage);
      dispatch(
        showErrorModal({
          headerText: templateTs1('plaidUnavailableHeader'),
          subheaderText: templateTs1('plaidUnavailableSubheader'),
          product: 'Cash',
        }),
      );
    }
    return outcome;
  };
}

/** What analytics are told of a customer's steps at the firm that links banks. */
function toAnalytics(event: BankLinkingEvent): [string, AnalyticsProperties?] {
  const { name, exitStatus, errorCode, errorMessage } = event;
  switch (name) {
    case 'OPEN':
      return ['plaid: open sdk event'];
    case 'EXIT':
      return ['plaid: exit sdk event', { exitStatus }];
    case 'ERROR':
      return ['plaid: error sdk event', { errorCode, errorMessage }];
    default:
      return ['plaid: interaction sdk event', { eventName: name }];
  }
}

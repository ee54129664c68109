import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import type { BankLinkingEvent } from '@/platform/bankLinking/BankLinkingOutcome';

/** What analytics are told of a customer's steps at the firm that links banks. */
export function toAnalytics(event: BankLinkingEvent): [string, AnalyticsProperties?] {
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

import type { WirelessPortingStatus, WirelessSubscription } from './endpoints';

export type WirelessViewStatus =
  | 'unknown'
  | 'numberTransferError'
  | 'pendingInfoError'
  | 'transferInProgress'
  | 'awaitingTransferRequest'
  | 'activateEsim'
  | 'canceled'
  | 'overdue'
  | 'active';

const PENDING_STATUSES: Partial<Record<WirelessPortingStatus, WirelessViewStatus>> = {
  declined: 'numberTransferError',
  informationRequired: 'pendingInfoError',
  pending: 'transferInProgress',
  requested: 'transferInProgress',
  draft: 'awaitingTransferRequest',
};

/** What the customer is told of the phone plan. */
export const getWirelessSubscriptionViewState = (
  subscription?: WirelessSubscription,
): { status: WirelessViewStatus } => ({ status: viewStatusOf(subscription) });

function viewStatusOf(subscription?: WirelessSubscription): WirelessViewStatus {
  switch (subscription?.status) {
    case 'pending':
      return (subscription.porting && PENDING_STATUSES[subscription.porting.status]) ?? 'unknown';
    case 'active':
      if (subscription.sim_installed_at === null) return 'activateEsim';
      if (subscription.canceled_at) return 'canceled';
      return isOverdue(subscription) ? 'overdue' : 'active';
    case 'ended':
      return 'canceled';
    default:
      return 'unknown';
  }
}

const isOverdue = ({ current_period }: WirelessSubscription) =>
  Boolean(current_period?.end) && Date.now() > Date.parse(current_period?.end ?? '');

import { differenceInDays } from 'date-fns/differenceInDays';
import { makeCardGradient } from '@/core/layout/cardGradients';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessPortingStatus, WirelessSubscription } from './endpoints';
import './strings';

export const WIRELESS_CARD_GRADIENT = makeCardGradient('#FFA098');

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

export function getOverduePaymentText(date: Date): string {
  const days = differenceInDays(new Date(), date);
  const ago = days === 1 ? 'wirelessPlanCardFooterDayAgo' : 'wirelessPlanCardFooterDaysAgo';
  const when =
    days > 0 ? `${days} ${templateTs1(ago)}` : templateTs1('wirelessPlanCardFooterToday');
  return `${templateTs1('wirelessPlanCardFooterPaymentDue')} ${when}`;
}

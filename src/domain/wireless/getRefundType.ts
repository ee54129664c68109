import type { WirelessSubscription } from './endpoints';

export type WirelessRefundType = 'porting' | 'sim' | 'none';

/** Why a customer who cancels gets the money back: the line could never be used. */
export function getRefundType(subscription?: WirelessSubscription): WirelessRefundType {
  if (!subscription) return 'none';
  const { status, porting, sim_installed_at } = subscription;
  const hasPortIssue = porting?.status === 'informationRequired' || porting?.status === 'declined';
  if (hasPortIssue && status !== 'active') return 'porting';
  const isSetUp = status === 'active' || status === 'ended';
  return isSetUp && !sim_installed_at ? 'sim' : 'none';
}

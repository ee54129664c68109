import { toDateFormat } from '@/core/dates/formatDate';
import { penniesToDollars, safeToCurrencyFormat } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { getCardName } from '@/domain/wallet/walletCards';
import type { WirelessPlan, WirelessSubscription } from '@/domain/wireless/endpoints';
import { countDays } from './calculatePlanPeriod';

const logger = new EnhancedLogger({ namespace: 'WirelessPaymentsScreen', teamTag: 'WIRE' });

/** What pays for the plan: the account, and the card that steps in for it, if there is one. */
export type PaymentMethod = { primaryBalance: string; backupMethod: string };

export type PaymentDetails = { nextPaymentDate: string; paymentCycle: string; totalCost: string };

/** What the payments screen says, from what is known so far. */
export const transformPaymentsData = (
  primaryBalance: number | undefined,
  subscription?: WirelessSubscription,
  plan?: WirelessPlan,
  device?: FinancialDevice | null,
  card?: WalletCard,
): { paymentMethod: PaymentMethod; paymentDetails: PaymentDetails | null } => ({
  paymentMethod: {
    primaryBalance: safeToCurrencyFormat({ value: primaryBalance }),
    backupMethod: getBackupMethodName(device, card),
  },
  paymentDetails: getPaymentDetails(subscription, plan),
});

function getBackupMethodName(device?: FinancialDevice | null, card?: WalletCard): string {
  logger.info('getBackupMethodName called', {
    financialDevice: device?.financial_device_id,
    walletCard: card?.card_id,
  });
  if (!device || !card || device.financial_device_id !== card.card_id) return '';
  const { issuer, card_brand: brand, last_4 } = card;
  switch (device.device_type) {
    case 'CARD':
      return [getCardName({ issuer, brand }), last_4].filter(Boolean).join(' ');
    case 'BANK_ACCOUNT':
      return [device.institution_name, device.account_number_last4].filter(Boolean).join(' ');
    default:
      return '';
  }
}

function getPaymentDetails(
  subscription?: WirelessSubscription,
  plan?: WirelessPlan,
): PaymentDetails | null {
  const { start, end } = subscription?.current_period ?? {};
  if (!start || !end || !plan?.price.amount) return null;
  return {
    nextPaymentDate: toDateFormat(subscription?.ended_at ?? end, 'st_month_sn_day'),
    paymentCycle: `${countDays(start, end)} days`,
    totalCost: safeToCurrencyFormat({ value: penniesToDollars(Math.round(plan.price.amount)) }),
  };
}

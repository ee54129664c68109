import type { SharedConstants } from '@/core/api/sharedConstants/SharedConstants';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import '@/domain/transfers/texts/strings';

type DeliveryDays = NonNullable<SharedConstants['bank_transfers']>;

const toVariables = (days: DeliveryDays) => ({
  estimatedDaysMin: days.estimated_days_min.toFixed(0),
  estimatedDaysMax: days.estimated_days_max.toFixed(0),
});

/** Says when the money will be there. */
export function subtitleForTransferType(
  type: TransferType | undefined,
  constants: SharedConstants | undefined,
): string {
  const { bank_transfers: daysIn, odfi_push_transfers: daysOut } = constants ?? {};
  switch (type) {
    case 'external-to-pocket':
      return daysIn
        ? templateTs1('transferDeliveryExternalToPocketCalloutText', toVariables(daysIn))
        : '';
    case 'pocket-to-external':
      return daysOut
        ? templateTs1('transferDeliveryPocketToExternalCalloutText', toVariables(daysOut))
        : '';
    case 'pocket-to-pocket':
      return templateTs1('transferDeliveryPocketToPocketCalloutText');
    case 'pocket-to-debit-card':
      return templateTs1('transferDeliveryPocketToDebitCalloutText');
    case 'debit-card-to-pocket':
      return templateTs1('transferDeliveryDebitToPocketCalloutText');
    default:
      return '';
  }
}

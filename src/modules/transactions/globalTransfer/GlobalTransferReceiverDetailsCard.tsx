import { GlobalTransferDetailsCard } from '@/components/globalTransfer/GlobalTransferDetailsCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { makeReadableServiceOptionLabel } from '@/domain/globalTransfer/serviceOptions';
import type { GlobalTransferDetails } from '@/domain/transactions/GlobalTransferDetails';
import './strings';

/** Who gets the money, where and how. */
export function GlobalTransferReceiverDetailsCard({ details }: { details: GlobalTransferDetails }) {
  const delivery = [
    makeReadableServiceOptionLabel(details.service_option_code),
    details.service_option_routing_name,
  ];
  return (
    <GlobalTransferDetailsCard
      cellList={[
        {
          testID: 'name',
          leftColumnPrimary: templateTs1('globalTransferReceiverNameLabel'),
          leftColumnSecondary: details.receiver_name,
        },
        {
          testID: 'country',
          leftColumnPrimary: templateTs1('globalTransferReceiverCountryLabel'),
          leftColumnSecondary: details.destination_country_name,
        },
        {
          testID: 'delivery',
          leftColumnPrimary: templateTs1('globalTransferReceiverDeliveryLabel'),
          leftColumnSecondary: delivery.filter(Boolean).join(', '),
        },
      ]}
      testID="global-transfer-receiver"
    />
  );
}

import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toAddressText } from '@/core/forms/address/formatAddress';
import type { PosGeo } from '@/domain/transactions/transactionDetails';

type MerchantDetailsProps = { posGeo: PosGeo | undefined; merchantName: string };

/** The shop where a card was used; nothing for a purchase without a place. */
export function MerchantDetails({ posGeo, merchantName }: MerchantDetailsProps) {
  const address = toAddressText({
    addressLine1: posGeo?.address1 ?? '',
    city: posGeo?.city ?? '',
    state: posGeo?.state ?? '',
    postalCode: posGeo?.postal_code ?? '',
    country: posGeo?.country,
  });
  if (!address) return null;
  return (
    <Card testID="merchant-details-card">
      <SmallCell
        leftColumnPrimaryLabel={merchantName}
        leftColumnSecondaryLabel={address}
        multilinePrimaryLabel
        multilineSecondaryLabel
        chevron={false}
        testID="merchant-details-cell"
      />
    </Card>
  );
}

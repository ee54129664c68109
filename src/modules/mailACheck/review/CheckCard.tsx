import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { toCurrencyFormat } from '@/core/format/currency';
import type { AddressFormSchema } from '@/core/forms/address/addressShapes';
import { toAddressText } from '@/core/forms/address/formatAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  check: { amount: number; name: string; address: AddressFormSchema };
  onEditAmount: () => void;
  onEditName: () => void;
  onEditAddress: () => void;
}

/** What the check says and where it goes; each line leads to where it is changed. */
export const CheckCard = ({ check, onEditAmount, onEditName, onEditAddress }: Props) => (
  <Card variant="flat">
    <DetailsRow
      title={templateTs1('mailACheckAmountRow')}
      subtitle={toCurrencyFormat(check.amount)}
      onPress={onEditAmount}
      analytics={['MailACheckEditAmount']}
      borderBottom
      testID="mail-a-check-edit-amount"
    />
    <DetailsRow
      title={templateTs1('mailACheckNameRow')}
      subtitle={check.name}
      onPress={onEditName}
      analytics={['MailACheckEditName']}
      borderBottom
      testID="mail-a-check-edit-name"
    />
    <DetailsRow
      title={templateTs1('mailACheckAddressRow')}
      subtitle={toAddressText(check.address)}
      onPress={onEditAddress}
      analytics={['MailACheckEditAddress']}
      testID="mail-a-check-edit-address"
    />
  </Card>
);

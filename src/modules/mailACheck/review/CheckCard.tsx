import { Card } from 'vantu-ui/molecules/cards/Card';
import { FactCell } from '@/components/FactCell';
import { toCurrencyFormat } from '@/core/format/currency';
import type { AddressFormSchema } from '@/core/forms/address/addressShapes';
import { toAddressTextArray } from '@/core/forms/address/formatAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface Props {
  check: { amount: number; name: string; address: AddressFormSchema };
  onEditAmount: () => void;
  onEditName: () => void;
  onEditAddress: () => void;
}

/** What the check says and where it goes; each line leads to where it is changed. */
export function CheckCard({ check, onEditAmount, onEditName, onEditAddress }: Props) {
  const [street, ...place] = toAddressTextArray(check.address);
  return (
    <Card>
      <FactCell
        label={templateTs1('mailACheckAmountRow')}
        value={toCurrencyFormat(check.amount)}
        onPress={onEditAmount}
        analytics={['MailACheckEditAmount']}
        testID="mail-a-check-edit-amount"
      />
      <FactCell
        label={templateTs1('mailACheckNameRow')}
        value={check.name}
        onPress={onEditName}
        analytics={['MailACheckEditName']}
        testID="mail-a-check-edit-name"
      />
      <FactCell
        label={templateTs1('mailACheckAddressRow')}
        value={street ?? ''}
        detail={place.join('\n')}
        onPress={onEditAddress}
        analytics={['MailACheckEditAddress']}
        isLast
        testID="mail-a-check-edit-address"
      />
    </Card>
  );
}

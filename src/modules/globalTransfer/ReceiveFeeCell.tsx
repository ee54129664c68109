import { FactCell } from '@/components/FactCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferServiceOption } from '@/domain/globalTransfer/endpoints';
import { toMoneyText } from '@/domain/globalTransfer/money';
import './strings';

/** What the one who pays out keeps; nothing where that is nothing. */
export function ReceiveFeeCell({ offer }: { offer: GlobalTransferServiceOption }) {
  const { fees } = offer.receive_amount;
  if (!fees.value) return null;
  return (
    <FactCell
      label={templateTs1('globalTransferReceiveFeeRow')}
      value={toMoneyText(fees)}
      detail={templateTs1('globalTransferReceiveFeeText')}
      testID="global-transfer-receive-fee"
    />
  );
}

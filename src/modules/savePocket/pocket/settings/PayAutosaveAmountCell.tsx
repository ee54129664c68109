import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { formatPayAutosaveAmount } from '@/domain/banking/pockets/payAutosaveAmounts';
import '../strings';

/** How much is put aside, and the way to another amount while it is. */
export function PayAutosaveAmountCell({ pocket }: { pocket: BankingPocket }) {
  const openAmount = useOpenRoute('PaycheckAutosave', { screen: 'PaycheckAutosaveAmount' });
  const { enabled, amount, amount_type } = pocket.pay_autosave_settings ?? {};
  if (!enabled) return null;
  return (
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('savePocketSettingsPayAutosaveAmount')}
      leftColumnSecondaryLabel={
        amount && amount_type
          ? templateTs1('savePocketSettingsPayAutosaveAmountText', {
              amount: formatPayAutosaveAmount(amount, amount_type),
            })
          : undefined
      }
      chevron
      onPress={openAmount}
      analytics={['PayAutosaveAmount']}
      testID="settings-pay-autosave-amount"
    />
  );
}

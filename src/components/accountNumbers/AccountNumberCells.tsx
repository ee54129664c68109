/*
 * Shows an account's routing number and account number as two cells, each copied by a press. It
 * only picks the texts, analytics names and test ids; CopyCell does the showing and copying.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { CopyCell } from './CopyCell';
import './strings';

interface AccountNumberCellsProps {
  /**
   * A missing number becomes an empty string, since CopyCell requires a text.
   */
  pocket: Pick<BankingPocket, 'routing_number' | 'account_number'>;
  product?: ProductName;
  /** What presses are counted as. */
  analyticsNames: { routing: string; account: string };
  /**
   * Prefix for both cells: 'x' gives 'x-routing-number' and 'x-account-number', and CopyCell adds
   * '-text' for the number itself.
   */
  testID: string;
}

/** The two numbers by which other banks and employers find an account. */
export function AccountNumberCells(props: AccountNumberCellsProps) {
  const { pocket, product, analyticsNames, testID } = props;
  return (
    <>
      <CopyCell
        header={templateTs1('routingNumberHeader')}
        textToCopy={pocket.routing_number ?? ''}
        toastText={templateTs1('routingNumberToast')}
        product={product}
        borderBottom
        analytics={[analyticsNames.routing]}
        testID={`${testID}-routing-number`}
      />
      <CopyCell
        header={templateTs1('accountNumberHeader')}
        textToCopy={pocket.account_number ?? ''}
        toastText={templateTs1('accountNumberToast')}
        product={product}
        analytics={[analyticsNames.account]}
        testID={`${testID}-account-number`}
      />
    </>
  );
}

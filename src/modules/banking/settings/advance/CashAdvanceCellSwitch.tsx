/*
 * Renders the opt-in switch for the cash advance, or a cell to retry with when the account could
 * not be read. State and toggling come from useCashAdvanceOptStatus; this component only picks the
 * cell that fits.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCashAdvanceOptStatus } from './useCashAdvanceOptStatus';
import '../strings';

const TEST_ID = 'cash-advance-opt-status-cell';

/** Whether Tamlo Advance may help out when money runs short. */
export function CashAdvanceCellSwitch() {
  const { account, isOn, isUpdating, toggle } = useCashAdvanceOptStatus();
  useLoader({ isLoading: isUpdating });
  // Shared by both cells, so label, icon and test id stay the same when one replaces the other.
  const cell = {
    leftColumnPrimaryLabel: templateTs1(
      'savingsBackupOverdraftSettingsCashAdvanceOptStatusCellPrimaryLabel',
    ),
    multilinePrimaryLabel: true,
    LeftmostColumn: (
      <VANTUIcon name="ProductCashAdvance" size="sxl" product="Cash" testID={`${TEST_ID}-icon`} />
    ),
    testID: TEST_ID,
  };
  // A failed reading matters only while nothing is known: if an earlier answer is still there, the
  // switch stays.
  if (account.hasFailed && !account.isKnown) {
    return (
      <SmallCell
        {...cell}
        leftColumnSecondaryLabel={{
          text: templateTs1('cashAdvanceOptStatusLoadFailed'),
          color: 'contentLink',
        }}
        chevron={false}
        onPress={() => void account.refetch()}
        analytics={['LoadFailedRetry']}
      />
    );
  }
  // Until the account is known the switch is a skeleton, so that an unknown state isn't taken for
  // off.
  return (
    <SwitchCell
      {...cell}
      value={isOn}
      onValueChange={toggle}
      skeleton={!account.isKnown}
      product="Cash"
      analytics={['SavingsBackupOverdraftSettingsCashAdvanceSwitch']}
    />
  );
}

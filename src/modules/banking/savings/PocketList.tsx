import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectDefaultSavingsPockets,
  selectDefaultSavingsPocketsCommonInterestRate,
} from '@/domain/banking/pockets/savingsSelectors';
import '../strings';
import { PocketCell } from './PocketCell';
import { SavingsList } from './SavingsList';

/** The savings that come with the account. */
export function PocketList() {
  const userId = useAppSelector(selectUserId);
  const pockets = useAppSelector(selectDefaultSavingsPockets(userId));
  const commonRate = useAppSelector(selectDefaultSavingsPocketsCommonInterestRate(userId));
  if (pockets.length === 0) return null;
  return (
    <SavingsList
      name="pocket"
      title={templateTs1('savingsPocketsTitle')}
      pockets={pockets}
      commonRate={commonRate}
      renderCell={(pocket, data) => (
        <PocketCell
          pocket={pocket}
          name={pocket.name}
          balance={pocket.available_balance}
          {...data}
        />
      )}
    />
  );
}

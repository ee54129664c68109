/*
 * Reads the user's default savings pockets and their common interest rate from the store and shows
 * them through SavingsList, with a PocketCell for each row. The list supplies a cell's rate, press
 * handler and test id, while name and balance come from the pocket.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import {
  selectDefaultSavingsPockets,
  selectDefaultSavingsPocketsCommonInterestRate,
} from '@/domain/banking/pockets/savingsSelectors';
import { type SavingsCellData, SavingsList, toRateLabel } from './SavingsList';
import '../strings';

/** The savings that come with the account. */
export function PocketList() {
  const userId = useAppSelector(selectUserId);
  const pockets = useAppSelector(selectDefaultSavingsPockets(userId));
  const commonRate = useAppSelector(selectDefaultSavingsPocketsCommonInterestRate(userId));
  // Without pockets the title goes as well. The check follows the selectors because hooks may not
  // be skipped between renders.
  if (pockets.length === 0) return null;
  return (
    <SavingsList
      name="pocket"
      title={templateTs1('savingsPocketsTitle')}
      pockets={pockets}
      commonRate={commonRate}
      renderCell={(pocket, data) => <PocketCell pocket={pocket} {...data} />}
    />
  );
}

type PocketCellProps = SavingsCellData & { pocket: BankingPocket };

/**
 * PocketList can refer to this constant from above, since it is read at render time, when the
 * module has finished loading. An undefined onPress leaves out the chevron.
 */
const PocketCell = ({ pocket, interestRate, onPress, testID }: PocketCellProps) => (
  <SmallCell
    LeftmostColumn={<PocketAvatar pocket={pocket} withCircleWell testID={`${testID}-icon`} />}
    leftColumnPrimaryLabel={pocket.name}
    leftColumnSecondaryLabel={toRateLabel(interestRate)}
    rightColumnPrimaryLabel={safeToCurrencyFormat({ value: pocket.available_balance })}
    multilinePrimaryLabel
    multilineSecondaryLabel
    chevron={onPress !== undefined}
    onPress={onPress}
    testID={testID}
  />
);

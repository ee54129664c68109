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
import { SavingsList, toRateLabel } from './SavingsList';
import '../strings';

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

interface PocketCellProps {
  pocket: BankingPocket;
  balance: number;
  name: string;
  /** Percent a year, where the list doesn't say it for all. */
  interestRate?: number;
  onPress?: () => void;
  testID: string;
}

const PocketCell = (props: PocketCellProps) => (
  <SmallCell
    LeftmostColumn={
      <PocketAvatar pocket={props.pocket} withCircleWell testID={`${props.testID}-icon`} />
    }
    leftColumnPrimaryLabel={props.name}
    leftColumnSecondaryLabel={toRateLabel(props.interestRate)}
    rightColumnPrimaryLabel={safeToCurrencyFormat({ value: props.balance })}
    chevron={props.onPress !== undefined}
    onPress={props.onPress}
    testID={props.testID}
  />
);

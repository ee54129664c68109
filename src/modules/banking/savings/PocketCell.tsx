/*
 * Draws a savings pocket as a row with its avatar, name, balance and rate.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { safeToCurrencyFormat } from '@/core/format/currency';
import type { BankingPocket } from '@/domain/banking/endpoints/pocketTypes';
import { toRateLabel } from './toRateLabel';

interface PocketCellProps {
  /**
   * Used for the avatar alone; the texts of the row come from the other props.
   */
  pocket: BankingPocket;
  /**
   * Shown as given, so the caller decides which balance of the pocket counts.
   */
  balance: number;
  name: string;
  /** Percent a year, where the list doesn't say it for all. */
  interestRate?: number;
  /**
   * Its presence also brings up the chevron.
   */
  onPress?: () => void;
  testID: string;
}

export const PocketCell = (props: PocketCellProps) => (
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

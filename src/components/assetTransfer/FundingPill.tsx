import { SelectorPill } from '@/components/keypad/SelectorPill';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FundingAccount } from './useFundingAccount';
import './strings';

interface FundingPillProps {
  funding: FundingAccount;
  isSell: boolean;
  /** The order is on its way. */
  isDisabled?: boolean;
  onPress: () => void;
  testID: string;
}

/** The account that pays or gets the money, and the way to another one. */
export function FundingPill({ funding, isSell, isDisabled, onPress, testID }: FundingPillProps) {
  const { account, list } = funding;
  return account || list.isLoading ? (
    <SourceSelector
      direction={isSell ? 'to' : 'from'}
      account={account}
      onPress={isDisabled ? undefined : onPress}
      testID={testID}
    />
  ) : (
    <SelectorPill
      text={templateTs1('assetTransferChooseAccount')}
      onPress={isDisabled ? undefined : onPress}
      analyticsName="TransferSourceSelector"
      testID={testID}
    />
  );
}

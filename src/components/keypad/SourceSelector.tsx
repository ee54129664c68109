import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountHint, getAccountName } from '@/domain/transfers/texts/accountTexts';
import { SelectorPill } from './SelectorPill';
import './strings';

interface SourceSelectorProps {
  direction: 'from' | 'to';
  account?: TransferAccount;
  /** Without an account: whether one is still to come, or the customer has to choose. */
  isLoading?: boolean;
  /** Absent where the pocket can't be changed. */
  onPress?: () => void;
  testID: string;
}

/** The account that a transfer begins with; a pocket of the customer's with what it holds. */
export function SourceSelector(props: SourceSelectorProps) {
  const { direction, account, isLoading = true, onPress, testID } = props;
  if (!account && isLoading) return <Skeleton width={200} height={44} borderRadius={22} />;
  return (
    <SelectorPill
      text={
        account
          ? templateTs1(direction === 'to' ? 'sourceSelectorTo' : 'sourceSelectorFrom', {
              name: getAccountName(account),
            })
          : templateTs1('sourceSelectorNone')
      }
      detail={account && getAccountHint(account)}
      onPress={onPress}
      analyticsName="TransferSourceSelector"
      testID={testID}
    />
  );
}

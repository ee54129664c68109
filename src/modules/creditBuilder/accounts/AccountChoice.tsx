import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription } from '@/domain/transfers/texts/accountTexts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';

type AccountChoiceProps = {
  account: TransferAccount;
  isSelected: boolean;
  disabled?: boolean;
  onChoose: () => void;
  borderBottom: boolean;
  analytics: AnalyticsPair;
  testID: string;
};

/** One account of several that can be chosen. */
export const AccountChoice = ({ account, isSelected, onChoose, ...cell }: AccountChoiceProps) => (
  <RightCheckmarkCell
    LeftmostColumn={<TransferIcon transferAccount={account} product="CreditBuilder" />}
    leftColumnPrimaryLabel={getPocketAccountName(account)}
    leftColumnSecondaryLabel={getAccountDescription({
      baseAccount: account,
      useDescriptionSuffix: false,
    })}
    multilinePrimaryLabel
    selected={isSelected}
    onChange={onChoose}
    product="CreditBuilder"
    {...cell}
  />
);

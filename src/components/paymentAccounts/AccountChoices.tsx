import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';
import { getAccountDescription, getAccountName } from '@/domain/transfers/texts/accountTexts';
import '@/core/layout/strings';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import './strings';

interface AccountChoicesProps {
  /** What is chosen, to a screen reader. */
  title: string;
  list: ReturnType<typeof useAccountLists> & { accounts: readonly TransferAccount[] };
  selectedId?: string;
  onSelect: (account: TransferAccount) => void;
  product: ProductName;
  analyticsOf?: (account: TransferAccount) => AnalyticsPair;
  testID: string;
  /** Before the id of the account. */
  cellTestID?: string;
}

/** Accounts of which one is picked, and the way to those that couldn't be loaded. */
export function AccountChoices(props: AccountChoicesProps) {
  const {
    title,
    list,
    selectedId,
    onSelect,
    product,
    testID,
    analyticsOf = () => ['PaymentAccount'],
    cellTestID = `${testID}-`,
  } = props;
  const repeat = useRepeatFailedReads();
  return (
    <>
      {list.hasMissing ? (
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('payFromMissing')}
          leftColumnSecondaryLabel={templateTs1('loadFailedRetry')}
          multilinePrimaryLabel
          chevron={false}
          skeleton={list.isLoading}
          onPress={repeat}
          borderBottom
          testID={`${testID}-missing`}
        />
      ) : null}
      <Box role="radiogroup" aria-label={title}>
        {list.accounts.map((account) => (
          <RightCheckmarkCell
            key={account.id}
            LeftmostColumn={<TransferIcon transferAccount={account} product={product} />}
            leftColumnPrimaryLabel={getAccountName(account)}
            leftColumnSecondaryLabel={getAccountDescription({ baseAccount: account })}
            multilinePrimaryLabel
            selected={account.id === selectedId}
            onChange={() => onSelect(account)}
            product={product}
            borderBottom
            analytics={analyticsOf(account)}
            testID={`${cellTestID}${account.id}`}
          />
        ))}
      </Box>
    </>
  );
}

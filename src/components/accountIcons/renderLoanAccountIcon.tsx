import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { BankingPocket } from '@/domain/banking/endpoints';
import {
  isDebitCard,
  isLinkedAccount,
  isPocketAccount,
} from '@/domain/transfers/accounts/accountKinds';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { GoalIcon } from './GoalIcon';
import { PlusIcon } from './PlusIcon';
import { PocketIcon } from './PocketIcon';

const inWell = (testID: string, icon: ReactNode) => (
  <CircleWell color="backgroundQuaternary" testID={`${testID}-circle-well`}>
    {icon}
  </CircleWell>
);

const pocketIcon = (pocket: BankingPocket, testID: string) =>
  pocket.pocket_icon_config ? (
    <GoalIcon config={pocket.pocket_icon_config} size="l" product="Loans" testID={testID} />
  ) : (
    <PocketIcon pocket={pocket} testID={testID} />
  );

/** The picture of the account that pays a loan, or a plus sign where one can be chosen. */
export function renderLoanAccountIcon(account?: TransferAccount) {
  if (isPocketAccount(account)) {
    const testID = 'pocket-account-icon';
    return inWell(testID, pocketIcon(account.account, testID));
  }
  if (isLinkedAccount(account)) {
    const testID = 'loan-account-bank-icon';
    return inWell(testID, <VANTUIcon name="MoneyMovementBank" product="Loans" testID={testID} />);
  }
  if (isDebitCard(account)) {
    const testID = 'loan-account-card-icon';
    return inWell(testID, <VANTUIcon name="CardCard" product="Loans" testID={testID} />);
  }
  return (
    <Box
      width={24}
      height={48}
      marginRight="m"
      marginLeft="s"
      alignItems="center"
      justifyContent="center"
    >
      <PlusIcon />
    </Box>
  );
}

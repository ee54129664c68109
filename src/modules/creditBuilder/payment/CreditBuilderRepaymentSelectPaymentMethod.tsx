import { useNavigation } from '@react-navigation/native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAutoSavePocket } from '@/domain/banking/pockets/pocketRules';
import {
  selectValidSystemPocketTransferAccounts,
  selectValidUserPocketTransferAccounts,
} from '@/domain/transfers/accounts/offeredAccounts';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { AccountChoice } from '../accounts/AccountChoice';
import { useCreditBuilderRepaymentSheetContext } from './RepaymentSheetContext';
import type { RepaymentSheetNavigation } from './routes';
import './strings';

const TEST_ID = 'select-payment-method';

/** The pockets that can pay, and the way to accounts outside. */
export function CreditBuilderRepaymentSelectPaymentMethod() {
  const navigation = useNavigation<RepaymentSheetNavigation>();
  const sheet = useCreditBuilderRepaymentSheetContext();
  const { pocket, account: selected, amountToPay = 0, parentNavigation } = sheet;
  const userId = useAppSelector(selectUserId);
  const systemPockets = useAppSelector(selectValidSystemPocketTransferAccounts({ userId }));
  const userPockets = useAppSelector(selectValidUserPocketTransferAccounts({ userId }));

  type LookOf = (account: PocketTransferAccount) => { testID: string; analytics: AnalyticsPair };
  const list = (accounts: PocketTransferAccount[], lookOf: LookOf) =>
    accounts.length > 0 ? (
      <Card variant="flat" role="radiogroup" marginBottom="m">
        {accounts.map((account, index) => (
          <AccountChoice
            key={account.id}
            account={account}
            isSelected={account.id === selected?.id}
            disabled={account.availableBalance < amountToPay}
            onChoose={() => {
              sheet.setPaymentMethod(account);
              navigation.goBack();
            }}
            borderBottom={index < accounts.length - 1}
            {...lookOf(account)}
          />
        ))}
      </Card>
    ) : null;
  return (
    <ActionSheetScrollLayout testID={`${TEST_ID}-scroll-sheet`}>
      {list(
        systemPockets.filter((account) => !isAutoSavePocket(account)),
        ({ id }) => ({
          testID: `${TEST_ID}-account-cell-${id}`,
          analytics: ['CashWithdraw', { selectedAccount: id }],
        }),
      )}
      {list(userPockets, ({ id }) => ({
        testID: `user-pocket-cell-${id}`,
        analytics: ['AccountSelectionGoalSelect'],
      }))}
      <Card variant="flat">
        <SmallCell
          LeftmostColumn={
            <VANTUIcon name="AccountLinkedAccounts" size="sxl" product="CreditBuilder" />
          }
          leftColumnPrimaryLabel={templateTs1('creditBuilderPayOtherAccount')}
          onPress={() =>
            parentNavigation.navigate('CreditBuilderDetail', {
              screen: 'CreditBuilderAccountSelection',
              params: { pocketId: pocket?.pocket_id ?? '', amount: sheet.amountToPay },
            })
          }
          analytics={['CreditBuilderRepaymentOtherAccount']}
          testID={`${TEST_ID}-other-accounts`}
        />
      </Card>
    </ActionSheetScrollLayout>
  );
}

import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectSetAsideFundsPaymentSourcePockets } from '@/domain/transfers/accounts/pocketAccountLists';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription } from '@/domain/transfers/texts/accountTexts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import './strings';

type SourceSelectorProps = {
  actionSheetRef: Ref<SheetHandle>;
  /** Dollars; a pocket that holds less can't be chosen. */
  amount: number;
  selectedAccount?: PocketTransferAccount;
  setSelectedAccount: (account: PocketTransferAccount) => void;
  closeBottomSheet: () => void;
  testID: string;
};

/** Asks which pocket the money comes from. */
export function CreditBuilderSetAsideFundsSourceSelector(props: SourceSelectorProps) {
  const { amount, selectedAccount, setSelectedAccount, closeBottomSheet, testID, actionSheetRef } =
    props;
  const userId = useAppSelector(selectUserId);
  const accounts = useAppSelector(selectSetAsideFundsPaymentSourcePockets(userId));
  const title = templateTs1('creditBuilderSetAsideFundsSourceSelectorHeader');
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={['55%']}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={['CreditBuilderSetAsideFundsFundingSourceSelector']}
      testID={`${testID}-container`}
    >
      <ActionSheetScrollLayout testID={`${testID}-scroll-sheet`}>
        <Box role="radiogroup" aria-label={title}>
          {accounts.map((account, index) => (
            <RightCheckmarkCell
              key={account.id}
              LeftmostColumn={
                <TransferIcon
                  transferAccount={account}
                  product="CreditBuilder"
                  testID={`${testID}-source-selector-icon`}
                />
              }
              LeftColumnPrimary={
                <Text
                  variant="title-s-bold"
                  testID={`${testID}-account-cell-${account.id}-primary-label`}
                >
                  {getPocketAccountName(account)}
                </Text>
              }
              leftColumnSecondaryLabel={getAccountDescription({
                baseAccount: account,
                useDescriptionSuffix: false,
              })}
              selected={account.id === selectedAccount?.id}
              disabled={account.availableBalance < amount}
              onChange={() => {
                setSelectedAccount(account);
                closeBottomSheet();
              }}
              product="CreditBuilder"
              borderBottom={index < accounts.length - 1}
              analytics={[
                'CreditBuilderSetAsideFundsSourceSelectorCell',
                { selectedAccount: account.id },
              ]}
              testID={`${testID}-account-cell-${account.id}`}
            />
          ))}
        </Box>
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

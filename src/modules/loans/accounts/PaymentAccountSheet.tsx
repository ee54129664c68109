import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import type { LoanPaymentAccounts } from './useLoanPaymentAccounts';
import '@/core/layout/strings';
import './strings';

type PaymentAccountSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  list: LoanPaymentAccounts;
  selectedId?: string;
  onSelect: (account: TransferAccount) => void;
};

const TEST_ID = 'loan-payment-account-sheet';

/** Asks which account pays a loan. */
export function PaymentAccountSheet(props: PaymentAccountSheetProps) {
  const { sheetRef, list, selectedId, onSelect } = props;
  const title = templateTs1('loanPayFromTitle');
  return (
    <ActionSheet
      actionSheetRef={sheetRef}
      snapPoints={['60%']}
      hasHeader
      headerText={title}
      accessibilityLabel={title}
      analytics={['LoanPaymentAccountSheet']}
      testID={TEST_ID}
    >
      <ActionSheetScrollLayout testID={`${TEST_ID}-layout`}>
        {list.hasMissing ? (
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('loanPayFromMissing')}
            leftColumnSecondaryLabel={templateTs1('loadFailedRetry')}
            multilinePrimaryLabel
            chevron={false}
            skeleton={list.isLoading}
            onPress={list.retry}
            borderBottom
            testID={`${TEST_ID}-missing`}
          />
        ) : null}
        <Box role="radiogroup" aria-label={title}>
          {list.accounts.map((account) => (
            <RightCheckmarkCell
              key={account.id}
              LeftmostColumn={<TransferIcon transferAccount={account} product="Loans" />}
              leftColumnPrimaryLabel={getAccountDisplayName(account) || account.name}
              leftColumnSecondaryLabel={getAccountDescription({ baseAccount: account })}
              multilinePrimaryLabel
              selected={account.id === selectedId}
              onChange={() => onSelect(account)}
              product="Loans"
              borderBottom
              analytics={['LoanPaymentAccount']}
              testID={`${TEST_ID}-${account.id}`}
            />
          ))}
        </Box>
        <NewAccounts close={() => sheetRef.current?.close()} />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

/** The ways to an account that isn't in the list yet. */
function NewAccounts({ close }: { close: () => void }) {
  const { navigate } = useNavigation();
  const after = (open: () => void) => () => {
    close();
    open();
  };
  const icon = <VANTUIcon name="GenericPlusCircle" size="sxl" product="Loans" />;
  return (
    <>
      <SmallCell
        LeftmostColumn={icon}
        leftColumnPrimaryLabel={templateTs1('loanPayFromAddBank')}
        onPress={after(() => navigate('Plaid', { action: 'LINK' }))}
        borderBottom
        testID={`${TEST_ID}-add-bank`}
      />
      <SmallCell
        LeftmostColumn={icon}
        leftColumnPrimaryLabel={templateTs1('loanPayFromAddCard')}
        onPress={after(() =>
          navigate('DebitCard', { screen: 'AddDebitCardScreen', params: { product: 'Loans' } }),
        )}
        testID={`${TEST_ID}-add-card`}
      />
    </>
  );
}
